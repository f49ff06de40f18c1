import { useIsFocused } from '@react-navigation/native';
import { type FocusEvent, type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { moveFocus } from './moveFocus.web';
import { namePage } from './pageTitle.web';

function isLost() {
  const { activeElement, body } = document;
  return activeElement === body || !!activeElement?.closest('[inert]');
}

const findTitle = () =>
  [...document.querySelectorAll('h1')].find(
    (element) =>
      element.textContent &&
      element.getClientRects().length > 0 &&
      !element.closest('[inert], [aria-hidden=true]'),
  );

/** The page is called after the title of its screen. */
const nameAfterTitle = () => namePage(findTitle()?.textContent ?? '');

/** Where whoever goes on by keyboard begins. */
function goTo(title: HTMLElement) {
  // Screen readers jump there past the tabs.
  document.querySelector('[role=main]')?.removeAttribute('role');
  title.closest('[data-screen]')?.setAttribute('role', 'main');
  if (!isLost()) return;
  title.tabIndex = -1;
  // Nothing can be done with it, so no frame asks to.
  title.style.outline = 'none';
  moveFocus(title);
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
    if (isLost()) moveFocus(lastPressed.current);
    const changes = new MutationObserver(nameAfterTitle);
    // The title may come with the answer, and a sheet that closes has the focus until then.
    const timer = setInterval(() => {
      const title = findTitle();
      if (!title) return;
      clearInterval(timer);
      nameAfterTitle();
      goTo(title);
      changes.observe(title, { characterData: true, childList: true, subtree: true });
    }, 300);
    return () => {
      clearInterval(timer);
      changes.disconnect();
    };
  }, [isInFront]);

  // A button that is busy loses the focus, and gets it back when it can be pressed again.
  useLayoutEffect(() => {
    if (!isInFront || !screen.current) return undefined;
    const observer = new MutationObserver((changes) => {
      const button = lastPressed.current;
      if (isLost() && changes.some(({ target }) => target === button)) moveFocus(button);
    });
    observer.observe(screen.current, { subtree: true, attributeFilter: ['disabled'] });
    return () => observer.disconnect();
  }, [isInFront]);

  function remember({ target, currentTarget }: FocusEvent<HTMLElement>) {
    // A dialog is gone by then, and a text field would raise the keyboard unasked.
    if (currentTarget.contains(target) && !target.matches('input, textarea'))
      lastPressed.current = target;
  }
  return (
    <div
      ref={screen}
      data-screen
      inert={!isInFront}
      onFocus={remember}
      style={{ display: 'contents' }}
    >
      {children}
    </div>
  );
}
