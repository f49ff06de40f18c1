let isPressed = false;
window.addEventListener('mousedown', () => (isPressed = true), { capture: true });
window.addEventListener('mouseup', () => (isPressed = false), { capture: true });

/**
 * A press beside a field takes the focus from it as soon as it begins. What then changes waits for its
 * end: a button that moved away meanwhile would not be pressed.
 */
export function afterPress(action: () => void): void {
  if (isPressed) window.addEventListener('mouseup', () => setTimeout(action), { once: true });
  else action();
}
