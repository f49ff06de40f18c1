import { type CSSProperties, type ReactNode, useRef, useState } from 'react';
import { moveFocus } from '@/platform/focus.web';
import { type SwipeAction, SwipeButton } from './SwipeButton';

interface Props extends SwipeAction {
  children: ReactNode;
}

/**
 * The browser's own scrolling moves the row, and uncovers the action when the focus comes to it. A mouse
 * cannot swipe: the action comes over the row's end while it is there.
 */
export function SwipeRow({ children, onPress, ...action }: Props) {
  const row = useRef<HTMLDivElement>(null);
  const [isUnderMouse, setIsUnderMouse] = useState(false);
  return (
    <div
      ref={row}
      onPointerEnter={({ pointerType }) => setIsUnderMouse(pointerType === 'mouse')}
      onPointerLeave={() => setIsUnderMouse(false)}
      style={style}
    >
      <div style={whole}>{children}</div>
      <div style={isUnderMouse ? uncovered : end}>
        <SwipeButton
          {...action}
          onPress={() => {
            row.current?.scrollTo({ left: 0 });
            // Back on the action after a question, the focus would uncover it: no mouse moves the row back.
            moveFocus(row.current?.querySelector<HTMLElement>('[role=button]'));
            onPress();
          }}
        />
      </div>
    </div>
  );
}

const style: CSSProperties = {
  display: 'flex',
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollbarWidth: 'none',
  scrollSnapType: 'x mandatory',
  overscrollBehaviorX: 'contain',
};
const column: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0 };
const whole: CSSProperties = { ...column, width: '100%', scrollSnapAlign: 'start' };
const end: CSSProperties = { ...column, scrollSnapAlign: 'end' };
const uncovered: CSSProperties = { ...end, position: 'sticky', right: 0 };
