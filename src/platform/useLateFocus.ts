import { type RefObject, useEffect } from 'react';
import { Platform, type TextInput } from 'react-native';

/** So long, in milliseconds, a dialog of Android's takes until it has the focus itself. */
const DIALOG = 250;

/**
 * Whether a field that starts with the focus can be left to take it. In a dialog on Android it would have
 * it too early, and no keyboard would come: there it gets it from here.
 */
export function useLateFocus(field: RefObject<TextInput | null>, startsHere = false): boolean {
  const isLate = startsHere && Platform.OS === 'android';
  useEffect(() => {
    if (!isLate) return undefined;
    const timer = setTimeout(() => field.current?.focus(), DIALOG);
    return () => clearTimeout(timer);
  }, [field, isLate]);
  return startsHere && !isLate;
}
