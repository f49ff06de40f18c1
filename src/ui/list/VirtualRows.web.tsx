import { type CSSProperties, type ReactElement, useRef } from 'react';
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
  header,
  footer,
  onRefresh,
  isLoaded = true,
  onEndReached,
}: VirtualRowsProps<Row>) {
  const list = useRef<VListHandle>(null);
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

  function follow(offset: number) {
    followScroll(offset);
    if (!list.current || !onEndReached) return;
    const last = list.current.findItemIndex(offset + list.current.viewportSize);
    if (last >= data.length - AHEAD) onEndReached();
  }
  return (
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
  );
}

const FIRST = [0];
const style: CSSProperties = { flex: 1 };
