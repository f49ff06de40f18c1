import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

const growsByItself = CSS.supports('field-sizing', 'content');

function fit(element: HTMLElement | null) {
  const frame = element?.parentElement;
  if (growsByItself || !frame || !element.matches('textarea')) return;
  // What is around keeps its height while it is measured: a page at its end would scroll.
  frame.style.height = `${frame.offsetHeight}px`;
  element.style.height = '0';
  element.style.height = `${element.scrollHeight}px`;
  frame.style.height = '';
}

/** Lets a field of several lines be as high as its text, also where the browser has no style for it. */
export function useGrowingField(field: RefObject<TextInput | null>, text: string): void {
  useLayoutEffect(() => fit(field.current as HTMLElement | null), [field, text]);
}
