import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Backdrop } from './Backdrop';
import { Shield } from './Shield';

interface Props {
  onDismiss?: () => void;
  children: ReactNode;
}

/** What a phone's overlay holds. Its children end where the keyboard begins. */
export function OverlayContent({ onDismiss, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    // Around the backdrop too: on Android it would take the presses of what lies behind it.
    <GestureHandlerRootView style={styles.window}>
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

const styles = StyleSheet.create({ window: { flex: 1 } });
