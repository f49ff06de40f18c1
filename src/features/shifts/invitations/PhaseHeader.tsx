import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** The phase of the invitations that follow. */
export const PhaseHeader = ({ children }: { children: string }) => (
  <Text role="heading" weight="bold" style={styles.bar}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: theme.colors.grey[100] },
});
