import { type CSSProperties, memo, type ReactElement, type ReactNode, useRef } from 'react';
import { Keyboard } from 'react-native';
import { VList, type VListHandle } from 'virtua';
import { RefreshRow } from './RefreshRow';
import { followScroll } from './scrollSpeed';
import type { VirtualRowsProps } from './VirtualRows';

/** How many rows before the last one the next page is asked for. */
const AHEAD = 8;

/** Rows stand in the page in their order, so that keyboards and screen readers go through them. */
export function VirtualRows<Row>({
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
          <div key={keyOf(item as Row)} style={column}>
            <Item row={item as Row} renderRow={renderRow} />
          </div>
        )
      }
    </VList>
  );
}

type ItemProps<Row> = Pick<VirtualRowsProps<Row>, 'renderRow'> & { row: Row };

// All rows but one are as they were; drawing them anew takes a slow phone a quarter of each frame.
const Item = memo(<Row,>({ row, renderRow }: ItemProps<Row>) => renderRow(row)) as <Row>(
  props: ItemProps<Row>,
) => ReactNode;

const FIRST = [0];
const style: CSSProperties = { flex: 1 };
// Rows are as wide as the list, buttons too.
const column: CSSProperties = { display: 'flex', flexDirection: 'column' };
