let byKey = false;
window.addEventListener('keydown', () => (byKey = true), { capture: true });
window.addEventListener('pointerdown', () => (byKey = false), { capture: true });

/**
 * Takes the focus where the person goes on. Safari would draw its frame there after each press, though only
 * whoever uses the keyboard looks for one.
 */
export function moveFocus(
  element: HTMLElement | null | undefined,
  { preventScroll = true } = {},
): void {
  element?.focus({ preventScroll, focusVisible: byKey });
}
