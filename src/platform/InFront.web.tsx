import { useIsFocused } from '@react-navigation/native';
import { type FocusEvent, type PropsWithChildren, useLayoutEffect, useRef } from 'react';

/**
 * The browser draws all screens above each other; only the buttons of the one in front take the focus.
 * Whoever comes back to a screen by keyboard goes on at the button with which they left it.
 */
export function InFront({ children }: PropsWithChildren) {
  const isInFront = useIsFocused();
  const lastPressed = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { activeElement, body } = document;
    const isLost = activeElement === body || activeElement?.closest('[inert]');
    if (isInFront && isLost) lastPressed.current?.focus({ preventScroll: true });
  }, [isInFront]);

  function remember({ target, currentTarget }: FocusEvent<HTMLElement>) {
    // A dialog is gone by then, and a text field would raise the keyboard unasked.
    if (currentTarget.contains(target) && !target.matches('input, textarea'))
      lastPressed.current = target;
  }
  return (
    <div inert={!isInFront} onFocus={remember} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
