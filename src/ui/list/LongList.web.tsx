import { type CSSProperties, memo, type ReactNode, type UIEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import type { LongListProps } from './LongList';
import { followScroll } from './scrollSpeed';

/** How many rows there are beyond each edge of the window. */
const BEYOND = 8;

/**
 * Only the rows around the visible ones exist, each in its place among the others, so that keyboards
 * and screen readers go through them in order. Where one is higher the browser keeps the rest in view.
 */
export function LongList<Row>({ data, keyOf, renderRow }: LongListProps<Row>) {
  const [rowHeight, setRowHeight] = useState(52);
  const [top, setTop] = useState(0);

  const first = Math.max(0, Math.min(top, data.length) - BEYOND);
  const rows = data.slice(first, top + Math.ceil(window.innerHeight / rowHeight) + BEYOND);
  const below = data.length - first - rows.length;

  function follow({ currentTarget: { scrollTop, children } }: UIEvent) {
    followScroll(scrollTop);
    setTop(Math.floor(scrollTop / rowHeight));
    const drawn = children[1];
    // With nothing above them, no row moves when the others turn out to be higher.
    if (first === 0 && drawn?.childElementCount)
      setRowHeight(drawn.clientHeight / drawn.childElementCount);
  }
  return (
    <div style={style} onScroll={follow} onTouchMove={Keyboard.dismiss}>
      <div style={{ height: first * rowHeight }} />
      <div>
        {rows.map((row) => (
          <Item key={keyOf(row)} row={row} renderRow={renderRow} />
        ))}
      </div>
      <div style={{ height: below * rowHeight }} />
    </div>
  );
}

type ItemProps<Row> = Pick<LongListProps<Row>, 'renderRow'> & { row: Row };

// All rows but one are as they were; drawing them anew takes a slow phone a quarter of each frame.
const Item = memo(<Row,>({ row, renderRow }: ItemProps<Row>) => renderRow(row)) as <Row>(
  props: ItemProps<Row>,
) => ReactNode;

const style: CSSProperties = { flex: 1, overflowY: 'auto' };
