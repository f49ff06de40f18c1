import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Switch, View } from 'react-native';
import { useField } from '../form/FieldContext';
import { pressedRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** The label, which switches too. */
  children?: ReactNode;
  /** Puts the switch before its label. */
  inverted?: boolean;
  fullWidth?: boolean;
  /** The name for screen readers where the label is not just a text. */
  label?: string;
}

const { grey, primary, white } = theme.colors;

/** In a `FormField` it switches the form's value by itself. */
export function LabeledSwitch({
  value,
  onValueChange,
  disabled = false,
  children,
  inverted = false,
  fullWidth = true,
  label,
}: Props) {
  const field = useField<boolean>();
  const text = typeof children === 'string' ? children : undefined;
  const isOn = value ?? field.value === true;
  const change = onValueChange ?? field.onSelect;
  return (
    <View style={[styles.row, inverted && styles.inverted, fullWidth && styles.full]}>
      {!!children && (
        <Pressable
          // For screen readers and keyboards there is the switch.
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={() => change(!isOn)}
          style={({ pressed }) => [styles.label, pressed && pressedRow]}
        >
          {text ? <Text aria-hidden>{text}</Text> : children}
        </Pressable>
      )}
      <View style={styles.switch}>
        {/* Around the switch, which is smaller than a thumb. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={() => change(!isOn)}
          style={StyleSheet.absoluteFill}
        />
        <Switch
          aria-label={label ?? text}
          value={isOn}
          onValueChange={change}
          disabled={disabled}
          style={disabled && styles.disabled}
          trackColor={{ false: grey[300], true: primary[400] }}
          thumbColor={white}
          {...browserOnly}
        />
      </View>
    </View>
  );
}

const browserOnly: object = { activeThumbColor: white };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  switch: { minHeight: 44, minWidth: 44, alignItems: 'center', justifyContent: 'center' },
  inverted: { flexDirection: 'row-reverse' },
  disabled: { opacity: 0.4 },
  full: { flexGrow: 1, flexShrink: 1 },
  label: { flex: 1, minHeight: 44, justifyContent: 'center' },
});
