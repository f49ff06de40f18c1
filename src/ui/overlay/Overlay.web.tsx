import {
  type CSSProperties,
  type KeyboardEvent,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { passGroups } from '@/platform/arrowKeys';
import { addBackStep } from '@/platform/backButton';
import { beginAtTitle, focusTitle, moveFocus } from '@/platform/focus.web';
import { Backdrop } from './Backdrop';
import { Frozen } from './Frozen';
import type { OverlayProps } from './Overlay';
import { Shield } from './Shield';

/**
 * A modal <dialog>: the browser keeps the rest of the page out of reach, puts the last one opened
 * on top, sends a phone's back button to it, and returns the focus when it closes.
 */
export function Overlay(props: OverlayProps) {
  const [mounted, setMounted] = useState(props.visible);
  if (props.visible && !mounted) setMounted(true);
  return mounted ? <ModalLayer {...props} onGone={() => setMounted(false)} /> : null;
}

function ModalLayer({
  visible,
  isCovered,
  onDismiss,
  label,
  describedBy,
  children,
  onGone,
}: OverlayProps & { onGone: () => void }) {
  const [dialog, setDialog] = useState<HTMLDialogElement | null>(null);
  // React would close and open the dialog again whenever this function changed.
  const open = useCallback((element: HTMLDialogElement) => {
    const { activeElement, body } = document;
    openers.set(element, activeElement === body ? lastFocused : activeElement);
    element.showModal();
    // Only now comes the content: a field in a closed dialog cannot take the focus.
    setDialog(element);
    return () => {
      element.close();
      returnFocus(element);
    };
  }, []);

  useLayoutEffect(() => {
    if (!dialog || dialog.querySelector(':focus')) return;
    const title = dialog.querySelector('h1');
    // What still loads will stand before the buttons.
    if (title && dialog.querySelector('[role=progressbar]')) return focusTitle(title);
    passGroups();
    // Not a text field, which would raise the keyboard unasked.
    moveFocus(tabStops(dialog).find((element) => !isField(element)));
  }, [dialog]);

  const end = useEffectEvent(onGone);
  useLayoutEffect(() => {
    const fade = dialog?.animate(
      { opacity: visible ? [0, 1] : [1, 0] },
      { duration: 150, fill: 'forwards' },
    );
    if (fade && !visible) fade.onfinish = () => end();
    return () => fade?.cancel();
  }, [dialog, visible]);

  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (visible) return addBackStep(() => dismiss());
  }, [visible]);

  // Inside its screen it would vanish as soon as another one covers that, with the page still locked.
  return createPortal(
    <dialog
      ref={open}
      aria-label={label}
      aria-describedby={describedBy}
      inert={!visible}
      style={{ ...style, visibility: isCovered ? 'hidden' : 'visible' }}
      // React hands events on to the components around, which they are no business of.
      onClick={(event) => event.stopPropagation()}
      // A key that is held down since before it opened must not press what got the focus.
      onKeyDownCapture={(event) => {
        if (event.repeat && PRESSING.includes(event.key) && !isField(event.target)) {
          event.preventDefault();
          event.stopPropagation();
        }
      }}
      onKeyDown={(event) => {
        event.stopPropagation();
        if (event.key === 'Tab') keepFocusInside(event);
        if (event.key !== 'Escape') return;
        event.preventDefault();
        onDismiss?.();
      }}
      onCancel={(event) => {
        // A file field's own "cancel" comes by here too.
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        onDismiss?.();
      }}
      // On a second request without a press in between, browsers close it whatever we say.
      onClose={({ currentTarget }) => currentTarget.open || currentTarget.showModal()}
    >
      {dialog && (
        <Frozen when={!visible}>
          <Backdrop onPress={onDismiss} />
          {children}
          <Shield />
        </Frozen>
      )}
    </dialog>,
    document.body,
  );
}

/** What had the focus when a dialog opened. */
const openers = new WeakMap<Element, Element | null>();

/** A button loses the focus while it is busy, before the dialog about its failure opens. */
let lastFocused: Element | null = null;
document.addEventListener('focusin', ({ target }) => {
  lastFocused = target instanceof Element && !isField(target) ? target : null;
});
/** A field that is sent with Enter loses it too; there the person goes on typing. */
document.addEventListener(
  'keydown',
  ({ key, target }) => {
    if (key === 'Enter' && target instanceof Element && isField(target)) lastFocused = target;
  },
  true,
);

/** Where the opener went with a dialog of its own, the focus goes to what had opened that one, if anything. */
function returnFocus(dialog: Element) {
  let opener = openers.get(dialog);
  while (opener && !opener.isConnected) opener = openers.get(opener.closest('dialog') ?? opener);
  if (!(opener instanceof HTMLElement)) return beginAtTitle();
  // The browser has returned it by itself, and Safari draws its frame then.
  if (!isField(opener)) opener.blur();
  moveFocus(opener, { preventScroll: false });
}

const PRESSING = ['Enter', ' ', 'Escape'];

const FIELDS = 'input, textarea';
const isField = (target: EventTarget) => target instanceof Element && target.matches(FIELDS);

const tabStops = (dialog: HTMLDialogElement) =>
  Array.from(
    dialog.querySelectorAll<HTMLElement>(`a[href], [tabindex="0"], :is(${FIELDS}):enabled`),
  );

function keepFocusInside(event: KeyboardEvent<HTMLDialogElement>) {
  const stops = tabStops(event.currentTarget);
  const [end, start] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (document.activeElement !== end) return;
  event.preventDefault();
  start?.focus();
}

const style: CSSProperties = {
  position: 'fixed',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 'none',
  outline: 'none',
  // Not even the focus scrolls it: a sheet would jump into place.
  overflow: 'clip',
  display: 'flex',
  flexDirection: 'column',
  pointerEvents: 'auto',
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
};
