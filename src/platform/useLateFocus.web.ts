import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

/**
 * A field that starts with the focus can take it itself. In one of several lines a browser would write
 * before the text that is there.
 */
export function useLateFocus(field: RefObject<TextInput | null>, startsHere = false): boolean {
  useLayoutEffect(() => {
    const element = field.current as unknown;
    if (!startsHere || !(element instanceof HTMLElement)) return;
    if (element instanceof HTMLTextAreaElement)
      element.setSelectionRange(element.value.length, element.value.length);
    // Until the menu has faded out that it was opened from, nothing on the page can have the focus.
    if (document.activeElement !== element)
      document
        .querySelector('dialog[open]')
        ?.addEventListener('close', () => element.focus(), { once: true });
  }, [field, startsHere]);
  return startsHere;
}
