import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { AppModal } from './AppModal';

interface Props {
  visible: boolean;
  onDismiss?: () => void;
  children: ReactNode;
}

/** A plain white card above the screen. */
export const ModalDialog = ({ visible, onDismiss, children }: Props) => (
  <AppModal isVisible={visible} onBackdropPress={onDismiss}>
    <View style={styles.card}>{children}</View>
  </AppModal>
);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    padding: 20,
    borderRadius: 12,
    backgroundColor: theme.colors.white,
  },
});
