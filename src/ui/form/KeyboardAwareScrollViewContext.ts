import { createContext } from 'react';
import type { View } from 'react-native';

interface KeyboardAwareScrollView {
  /** Scrolls to the element, or to the topmost of several asked for at once; then runs `onShown`. */
  scrollIntoView: (element: View, onShown?: () => void) => void;
}

export const KeyboardAwareScrollViewContext = createContext<KeyboardAwareScrollView>({
  scrollIntoView: () => undefined,
});
