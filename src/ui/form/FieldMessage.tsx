import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useReadOut } from '@/platform/announce';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  children: string;
  /** Lets the field name this line as its description. */
  id?: string;
  error?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The line under a field. An error is read out as soon as it shows. */
export function FieldMessage({ children, id, error = false, style }: Props) {
  useReadOut(error ? children : undefined);
  return (
    <Text
      id={id}
      role={error ? 'alert' : undefined}
      size={12}
      color={error ? theme.colors.highlight.high : theme.colors.grey[700]}
      style={[styles.message, style]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 4, lineHeight: 16 },
});
