import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Backdrop } from './Backdrop';

export interface OverlayProps {
  visible: boolean;
  /** A press beside the content, the back button or Escape. */
  onDismiss?: () => void;
  /** What the browser's screen readers call it; a phone's start with its title. */
  label?: string;
  /** The id of the text that screen readers read out after the label. */
  describedBy?: string;
  children: ReactNode;
}

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The whole window above everything that is open, clear of the keyboard. Its children are mounted
 * anew each time it is shown.
 */
export function Overlay({ visible, onDismiss, children }: OverlayProps) {
  return (
    // Not "transparent": the system then dims what is behind, the bars included. A window that
    // leaves the bars free is also the one that shrinks for the keyboard by itself.
    <Modal
      visible={visible}
      animationType="fade"
      backdropColor="transparent"
      onRequestClose={onDismiss ?? ignore}
    >
      <SafeAreaInsetsContext value={NO_INSETS}>
        <Backdrop onPress={onDismiss} />
        {children}
      </SafeAreaInsetsContext>
    </Modal>
  );
}

const ignore = () => undefined;
