import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useField } from '../form/FieldContext';
import { Text } from '../Text';
import { theme } from '../theme';
import { Choice } from './Choice';

interface Props<Value> {
  /** Handed back to `onPress`. */
  value?: Value;
  checked?: boolean;
  disabled?: boolean;
  variant?: 'default' | 'small' | 'light';
  /** The label; content other than a text is drawn as it is. */
  children?: ReactNode;
  onPress?: (value: Value | undefined) => void;
  style?: StyleProp<ViewStyle>;
}

/** In a `FormField` it ticks the form's value by itself. */
export function Checkbox<Value>({
  value,
  checked,
  disabled = false,
  variant = 'default',
  children,
  onPress,
  style,
}: Props<Value>) {
  const field = useField<boolean>();
  const isChecked = checked ?? field.value === true;
  return (
    <Choice
      kind="checkbox"
      status={isChecked ? 'checked' : 'unchecked'}
      iconSize={22}
      boxSize={variant === 'default' ? 48 : 22}
      disabled={disabled}
      onPress={() => (onPress ? onPress(value) : field.onSelect(!isChecked))}
      style={[variant !== 'default' && styles.small, style]}
    >
      {typeof children === 'string' ? (
        <Text
          color={variant === 'light' ? theme.colors.grey[700] : theme.colors.black}
          style={styles.label}
        >
          {children}
        </Text>
      ) : (
        children
      )}
    </Choice>
  );
}

const styles = StyleSheet.create({
  small: { gap: 8 },
  label: { flexShrink: 1 },
});
