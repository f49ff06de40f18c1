import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** What goes with a shift, below a band that parts it from what stands above. */
export const DetailSection = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>{children}</View>
);

const styles = StyleSheet.create({
  section: { padding: 16, borderTopWidth: 10, borderColor: theme.colors.grey[100] },
});
