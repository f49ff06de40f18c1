import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

/** Heads the rows below it, and does nothing else. */
export const SectionHeaderText = ({ children }: { children: string }) => (
  <Text role="heading" weight="bold" color={theme.colors.black} style={styles.bar}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  bar: { paddingVertical: 10, paddingHorizontal: 16, backgroundColor: theme.colors.grey[50] },
});
