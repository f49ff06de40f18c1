import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';
import { Choice } from './Choice';

interface Props<Value> {
  value: Value;
  checked?: boolean;
  disabled?: boolean;
  children: ReactNode;
  onPress: (value: Value) => void;
}

export function RadioOption<Value>({
  value,
  checked = false,
  disabled = false,
  children,
  onPress,
}: Props<Value>) {
  return (
    <Choice
      kind="radio"
      status={checked ? 'checked' : 'unchecked'}
      uncheckedColor={theme.colors.grey[800]}
      boxSize={40}
      disabled={disabled}
      onPress={() => onPress(value)}
    >
      <Text style={styles.label}>{children}</Text>
    </Choice>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1, maxWidth: '80%' } });
