/*
 * Draws the given text as a bold heading with margins, and by its role also announces it as one.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** Above the shifts of a day. */
export const DayHeading = ({ children }: { children: string }) => (
  <Text role="heading" weight="bold" color={theme.colors.grey[800]} style={styles.day}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  day: { marginHorizontal: 16, marginTop: 8, marginBottom: 10 },
});
