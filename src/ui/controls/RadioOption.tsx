import type { ReactNode } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useField } from '../form/FieldContext';
import { Text } from '../Text';
import { Choice } from './Choice';

interface Props<Value> {
  value: Value;
  checked?: boolean;
  disabled?: boolean;
  children: ReactNode;
  onPress?: (value: Value) => void;
}

/** In a `FormField` it chooses its value by itself. */
export function RadioOption<Value>({
  value,
  checked,
  disabled = false,
  children,
  onPress,
}: Props<Value>) {
  const { value: chosen, onSelect, inputRef } = useField<Value>();
  // Of several the first one stands for the field.
  const holdPlace = (radio: View | null) => {
    if (inputRef && (!radio || !inputRef.current)) inputRef.current = radio;
  };
  return (
    <Choice
      ref={holdPlace}
      kind="radio"
      status={(checked ?? chosen === value) ? 'checked' : 'unchecked'}
      boxSize={40}
      disabled={disabled}
      onPress={() => (onPress ?? onSelect)(value)}
    >
      <Text style={styles.label}>{children}</Text>
    </Choice>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1, maxWidth: '80%' } });
