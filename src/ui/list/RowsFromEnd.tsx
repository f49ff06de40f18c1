import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import { Virtualizer, type VirtualizerHandle } from 'virtua';
import { AHEAD, column, ListRow } from './ListRow';
import { followScroll } from './scrollSpeed';
import type { VirtualRowsProps } from './VirtualRows';

/** So near, in pixels, somebody is at the end. */
const NEAR = 40;

/** A browser's list that grows at both ends. Few rows stand at the foot of it. */
export function RowsFromEnd<Row>({
  data,
  keyOf,
  renderRow,
  footer,
  onEndReached,
  isFollowed,
}: VirtualRowsProps<Row>) {
  const list = useRef<VirtualizerHandle>(null);
  const view = useRef<HTMLDivElement>(null);
  const isAtEnd = useRef(true);
  const topThen = useRef(0);
  const [first, last] = [data[0], data.at(-1)].map((row) => row && keyOf(row));
  const [ends, setEnds] = useState({ first, last, hasGrownAbove: false });
  if (first !== ends.first || last !== ends.last)
    setEnds({ first, last, hasGrownAbove: !!ends.first && first !== ends.first });

  // The list's own way there goes on for a while, also against somebody who scrolls up meanwhile.
  const stayAtEnd = () => {
    if (!isAtEnd.current || !view.current) return;
    view.current.scrollTop = view.current.scrollHeight;
    topThen.current = view.current.scrollTop;
  };
  const goToLast = useEffectEvent(() => {
    const row = data.at(-1);
    if (row && isFollowed?.(row)) isAtEnd.current = true;
    stayAtEnd();
  });
  useLayoutEffect(() => goToLast(), [last]);

  const askForOlder = () => {
    const { current } = list;
    if (current && current.findItemIndex(current.scrollOffset) < AHEAD) onEndReached?.();
  };
  // Whoever is faster than the rows stands at the top still, and scrolls no further.
  const goOn = useEffectEvent(askForOlder);
  useEffect(() => {
    const frame = requestAnimationFrame(() => goOn());
    return () => cancelAnimationFrame(frame);
  }, [first]);

  function follow(offset: number) {
    followScroll(offset);
    if (!view.current) return;
    // The list may count rows already that the page does not show yet.
    const { clientHeight, scrollHeight, scrollTop } = view.current;
    const isNear = scrollTop + clientHeight > scrollHeight - NEAR;
    // A picture that has just got its height below takes nobody away from the end: only scrolling up does.
    isAtEnd.current = isNear || (isAtEnd.current && scrollTop >= topThen.current);
    topThen.current = scrollTop;
    askForOlder();
  }
  return (
    <div ref={view} style={frame} onTouchMove={Keyboard.dismiss}>
      <div style={rest} />
      <Virtualizer
        ref={list}
        data={[...data, undefined]}
        // Keeps the place from below while rows come above it.
        shift={ends.hasGrownAbove}
        onScroll={follow}
        onResize={stayAtEnd}
      >
        {(row) =>
          row === undefined ? (
            <div key="footer" style={column}>
              {footer}
            </div>
          ) : (
            <ListRow key={keyOf(row)} row={row} renderRow={renderRow} />
          )
        }
      </Virtualizer>
    </div>
  );
}

const frame: CSSProperties = {
  flex: 1,
  minHeight: 0,
  ...column,
  overflowY: 'auto',
  // The list keeps the place itself.
  overflowAnchor: 'none',
};
const rest: CSSProperties = { flexGrow: 1 };
