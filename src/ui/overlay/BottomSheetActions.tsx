import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The buttons at the foot of a sheet. */
export const BottomSheetActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, paddingTop: 12 },
});
