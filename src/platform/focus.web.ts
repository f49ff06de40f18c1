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

/** Whether nothing has the focus that can be used. */
export function isFocusLost(): boolean {
  const { activeElement, body } = document;
  return activeElement === body || !!activeElement?.closest('[inert]');
}

/** That of the screen in front. */
export const findTitle = (): HTMLElement | undefined =>
  [...document.querySelectorAll('h1')].find(
    (element) =>
      element.textContent &&
      element.getClientRects().length > 0 &&
      !element.closest('[inert], [aria-hidden=true]'),
  );

export function focusTitle(title: HTMLElement): void {
  title.tabIndex = -1;
  // Nothing can be done with it, so no frame asks to.
  title.style.outline = 'none';
  moveFocus(title);
}

/** Where whoever goes on by keyboard begins, on a new screen and when what they had pressed is gone. */
export function beginAtTitle(): void {
  const title = findTitle();
  if (title && isFocusLost()) focusTitle(title);
}
