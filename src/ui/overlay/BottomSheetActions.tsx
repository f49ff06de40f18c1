import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonRow } from '../ButtonRow';

/** The buttons at the foot of a sheet. */
export const BottomSheetActions = ({ children }: { children: ReactNode }) => (
  <ButtonRow style={styles.row}>{children}</ButtonRow>
);

const styles = StyleSheet.create({ row: { justifyContent: 'flex-end', paddingTop: 12 } });
