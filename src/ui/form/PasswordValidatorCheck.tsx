import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  isActive: boolean;
  isValid: boolean;
  text: string;
}

const { grey, highlight } = theme.colors;

export function PasswordValidatorCheck({ isActive, isValid, text }: Props) {
  const color = isValid ? highlight.good : highlight.high;
  return (
    <View
      accessible
      role="checkbox"
      aria-label={text}
      aria-checked={isValid}
      aria-readonly
      tabIndex={-1}
      style={styles.row}
    >
      {isActive && (
        <View style={styles.icon}>
          <Icon
            name={isValid ? 'custom/check' : 'material/close'}
            size={isValid ? 18 : 16}
            color={color}
          />
        </View>
      )}
      <Text size={12} color={isActive ? color : grey[600]} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 15 },
  icon: { width: 15, height: 15, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, lineHeight: 14 },
});
