import { StyleSheet, Switch, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** The label. */
  children?: string;
  /** Puts the switch before its label. */
  inverted?: boolean;
  fullWidth?: boolean;
  /** The name for screen readers where the label stands elsewhere. */
  label?: string;
}

const { grey, primary, white } = theme.colors;

export function LabeledSwitch({
  value,
  onValueChange,
  disabled = false,
  children,
  inverted = false,
  fullWidth = true,
  label = children,
}: Props) {
  return (
    <View style={[styles.row, inverted && styles.inverted, fullWidth && styles.full]}>
      {!!children && (
        <Text
          // The switch has the same name; this only makes its target larger.
          aria-hidden
          onPress={disabled ? undefined : () => onValueChange(!value)}
          style={styles.label}
        >
          {children}
        </Text>
      )}
      <Switch
        aria-label={label}
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
        trackColor={{ false: grey[300], true: primary[400] }}
        thumbColor={white}
        {...browserOnly}
      />
    </View>
  );
}

const browserOnly: object = { activeThumbColor: white };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  inverted: { flexDirection: 'row-reverse' },
  full: { flexGrow: 1, flexShrink: 1 },
  label: { flex: 1, paddingVertical: 12 },
});
