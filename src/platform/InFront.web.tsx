import { useIsFocused } from '@react-navigation/native';
import { type FocusEvent, type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { beginAtTitle, findTitle, isFocusLost, moveFocus } from './focus.web';
import { namePage } from './pageTitle.web';

/** The page is called after the title of its screen. */
const nameAfterTitle = () => namePage(findTitle()?.textContent ?? '');

/** Screen readers jump there past the tabs. */
function markMain(title: HTMLElement) {
  document.querySelector('[role=main]')?.removeAttribute('role');
  title.closest('[data-screen]')?.setAttribute('role', 'main');
}

function isOutOfSight(element: HTMLElement) {
  const [box] = element.getClientRects();
  return !!box && (box.bottom < 0 || box.top > window.innerHeight);
}

/**
 * The browser draws all screens above each other; only the buttons of the one in front take the focus.
 * Whoever comes back to a screen by keyboard goes on at the button with which they left it, and begins a
 * new one at its title.
 */
export function InFront({ children }: PropsWithChildren) {
  const isInFront = useIsFocused();
  const screen = useRef<HTMLDivElement>(null);
  const lastPressed = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    if (isFocusLost()) moveFocus(lastPressed.current);
    const changes = new MutationObserver(nameAfterTitle);
    // The title may come with the answer, and a sheet that closes has the focus until then.
    const timer = setInterval(() => {
      const title = findTitle();
      if (!title) return;
      clearInterval(timer);
      nameAfterTitle();
      markMain(title);
      beginAtTitle();
      changes.observe(title, { characterData: true, childList: true, subtree: true });
    }, 300);
    return () => {
      clearInterval(timer);
      changes.disconnect();
    };
  }, [isInFront]);

  // A button that is busy loses the focus, and gets it back when it can be pressed again. Where it has gone
  // away instead, though not with its whole screen, the title takes its place.
  useLayoutEffect(() => {
    if (!isInFront || !screen.current) return undefined;
    const observer = new MutationObserver((changes) => {
      const button = lastPressed.current;
      if (!button || !isFocusLost()) return;
      if (changes.some(({ type, target }) => type === 'attributes' && target === button))
        moveFocus(button);
      if (button.isConnected) return;
      lastPressed.current = null;
      if (!button.closest('[data-screen]')) beginAtTitle();
    });
    observer.observe(screen.current, {
      subtree: true,
      childList: true,
      attributeFilter: ['disabled'],
    });
    return () => observer.disconnect();
  }, [isInFront]);

  function remember({ target, currentTarget }: FocusEvent<HTMLElement>) {
    // A dialog is gone by then, and a text field would raise the keyboard unasked.
    if (currentTarget.contains(target) && !target.matches('input, textarea'))
      lastPressed.current = target;
  }
  /** Long lists take away what is scrolled out of sight: nobody is there any more. */
  function forget() {
    if (lastPressed.current && isOutOfSight(lastPressed.current)) lastPressed.current = null;
  }
  return (
    <div
      ref={screen}
      data-screen
      inert={!isInFront}
      onFocus={remember}
      onScrollCapture={forget}
      style={{ display: 'contents' }}
    >
      {children}
    </div>
  );
}
