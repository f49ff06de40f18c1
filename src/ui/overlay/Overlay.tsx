import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { OverlayContent } from './OverlayContent';

export interface OverlayProps {
  visible: boolean;
  /** Another one lies above it, and shows instead. */
  isCovered?: boolean;
  /** A press beside the content, the back button or Escape. */
  onDismiss?: () => void;
  /** What the browser's screen readers call it; a phone's start with its title. */
  label?: string;
  /** The id of the text that screen readers read out after the label. */
  describedBy?: string;
  children: ReactNode;
}

/**
 * The whole window above everything that is open, behind the system's bars too. Its children are
 * mounted anew each time it is shown.
 */
export function Overlay({ visible, isCovered, onDismiss, children }: OverlayProps) {
  return (
    <Modal
      visible={visible}
      animationType="fade"
      // Not "transparent": the system then dims what is behind, the bars included.
      backdropColor="transparent"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onDismiss ?? ignore}
    >
      <OverlayContent isCovered={isCovered} onDismiss={onDismiss}>
        {children}
      </OverlayContent>
    </Modal>
  );
}

const ignore = () => undefined;
