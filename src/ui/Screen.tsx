import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardAwareScrollViewProvider } from './form/KeyboardAwareScrollViewProvider';
import { theme } from './theme';

interface Props {
  children: ReactNode;
  backgroundColor?: string;
  /** Scrolls what is higher than the screen, and keeps the field in use above the keyboard. */
  scroll?: boolean;
  /** While the form that scrolls in it is sent. */
  isBusy?: boolean;
  /** The style of what holds the children. */
  style?: StyleProp<ViewStyle>;
}

/** The frame of every screen: its background, clear of notches and bars. */
export function Screen({
  children,
  backgroundColor = theme.colors.white,
  scroll = false,
  isBusy,
  style,
}: Props) {
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor }, !scroll && style]}>
      {scroll ? (
        <KeyboardAwareScrollViewProvider
          isBusy={isBusy}
          contentContainerStyle={[styles.content, style]}
        >
          {children}
        </KeyboardAwareScrollViewProvider>
      ) : (
        children
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
});
