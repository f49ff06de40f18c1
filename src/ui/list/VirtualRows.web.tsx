import {
  type CSSProperties,
  type ReactElement,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import { VList, type VListHandle } from 'virtua';
import { AHEAD, column, ListRow } from './ListRow';
import { RefreshRow } from './RefreshRow';
import { RowsFromEnd } from './RowsFromEnd';
import { followScroll } from './scrollSpeed';
import type { VirtualRowsProps } from './VirtualRows';

/** Rows stand in the page in their order, so that keyboards and screen readers go through them. */
export const VirtualRows = <Row,>({ fromEnd, ...rows }: VirtualRowsProps<Row>) =>
  fromEnd ? <RowsFromEnd {...rows} /> : <RowsFromStart {...rows} />;

function RowsFromStart<Row>({
  data,
  keyOf,
  renderRow,
  isSticky,
  header,
  footer,
  search,
  onRefresh,
  isLoaded = true,
  onEndReached,
}: VirtualRowsProps<Row>) {
  const list = useRef<VListHandle>(null);
  const [stuckKey, setStuckKey] = useState<string>();
  const [push, setPush] = useState(0);
  const stuck = stuckKey && data.find((row) => keyOf(row) === stuckKey);
  const top = (
    <div key="header" style={column}>
      {onRefresh && <RefreshRow isHidden={!isLoaded} onRefresh={onRefresh} />}
      {header}
    </div>
  );
  const items: readonly (Row | ReactElement)[] = [
    top,
    ...data,
    <div key="footer" style={column}>
      {footer}
    </div>,
  ];

  const lastSearch = useRef(search);
  useEffect(() => {
    if (search === lastSearch.current) return;
    lastSearch.current = search;
    list.current?.scrollTo(0);
  }, [search]);

  const askForMore = () => {
    const { current } = list;
    if (!current || !onEndReached) return;
    const last = current.findItemIndex(current.scrollOffset + current.viewportSize);
    if (last >= data.length - AHEAD) onEndReached();
  };
  // Where the rows don't fill the screen, nobody can scroll to their end.
  const goOn = useEffectEvent(askForMore);
  useEffect(() => {
    const frame = requestAnimationFrame(() => goOn());
    return () => cancelAnimationFrame(frame);
  }, [data.length]);

  function follow(offset: number) {
    followScroll(offset);
    const { current } = list;
    if (!current) return;
    if (isSticky) {
      // The list's first item is what stands above the rows.
      const count = current.findItemIndex(offset);
      const place = data.slice(0, count).findLastIndex(isSticky);
      const next = data.findIndex((row, index) => index >= count && isSticky(row));
      const room = next < 0 ? Infinity : current.getItemOffset(next + 1) - offset;
      const row = data[place];
      setStuckKey(row && keyOf(row));
      // The next one pushes it away.
      setPush(row ? Math.min(0, room - current.getItemSize(place + 1)) : 0);
    }
    askForMore();
  }
  return (
    <>
      <VList
        ref={list}
        data={items}
        // What is typed into a search field at the top stays there.
        keepMounted={FIRST}
        style={style}
        onScroll={follow}
        onTouchMove={Keyboard.dismiss}
      >
        {(item, index) =>
          index === 0 || index > data.length ? (
            (item as ReactElement)
          ) : (
            <ListRow key={keyOf(item as Row)} row={item as Row} renderRow={renderRow} />
          )
        }
      </VList>
      {stuck && (
        <div aria-hidden style={atTop}>
          <div style={{ ...column, marginTop: push }}>{renderRow(stuck)}</div>
        </div>
      )}
    </>
  );
}

const FIRST = [0];
const style: CSSProperties = { flex: 1 };
const atTop: CSSProperties = {
  ...column,
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  overflow: 'hidden',
};
