import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** A phone first reads where somebody has come to, and would break off whatever it says before. */
const UNTIL_SETTLED = 500;

const say = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Lets screen readers say what has happened, without a change of the focus. */
export function announce(text: string): void {
  const { announceForAccessibilityWithOptions } = AccessibilityInfo;
  setTimeout(announceForAccessibilityWithOptions, UNTIL_SETTLED, text, { queue: true });
}

/** Reads a text out when it comes and when it changes: phones know no roles that do so by themselves. */
export function useReadOut(text: string | undefined): void {
  useEffect(() => {
    if (text) say(text);
  }, [text]);
}
