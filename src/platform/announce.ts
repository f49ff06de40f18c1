import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets screen readers say what has happened, without a change of the focus. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);

/** Reads a text out when it comes and when it changes: phones know no roles that do so by themselves. */
export function useReadOut(text: string | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
