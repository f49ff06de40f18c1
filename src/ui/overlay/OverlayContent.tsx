import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Backdrop } from './Backdrop';
import type { OverlayProps } from './Overlay';
import { Shield } from './Shield';

type Props = Pick<OverlayProps, 'isCovered' | 'onDismiss' | 'children'>;

/** What a phone's overlay holds. Its children end where the keyboard begins. */
export function OverlayContent({ isCovered, onDismiss, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    // Around the backdrop too: on Android it would take the presses of what lies behind it.
    <GestureHandlerRootView style={[styles.window, isCovered && styles.covered]}>
      <KeyboardAvoidingView
        behavior="padding"
        // The children keep clear of the bar at the bottom, which the keyboard covers.
        keyboardVerticalOffset={-bottom}
        style={styles.window}
      >
        <Backdrop onPress={onDismiss} />
        {children}
        <Shield />
      </KeyboardAvoidingView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 }, covered: { opacity: 0 } });
