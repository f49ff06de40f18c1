import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

/**
 * What wants to close a dialog or sheet by the way, such as a press beside it, only hides the keyboard once
 * something was typed: a button inside has to close it then.
 */
export function useKeepTyped(isVisible: boolean, onDismiss: (() => void) | undefined) {
  const isTyped = useRef(false);
  useEffect(() => {
    isTyped.current = false;
  }, [isVisible]);
  return {
    reportTyped() {
      isTyped.current = true;
    },
    dismiss() {
      if (isTyped.current) Keyboard.dismiss();
      else onDismiss?.();
    },
  };
}
