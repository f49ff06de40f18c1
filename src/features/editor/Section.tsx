import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

interface Props {
  children: ReactNode;
  /** Its heading is as high as a thumb needs. */
  isFolding?: boolean;
}

/** A part of the form, apart from its neighbours. */
export const Section = ({ children, isFolding = false }: Props) => (
  <View style={[styles.section, isFolding ? styles.folding : styles.open]}>{children}</View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, backgroundColor: theme.colors.white },
  // The last row brings its own space.
  open: { paddingTop: 16, paddingBottom: 4 },
  folding: { paddingVertical: 4 },
});
