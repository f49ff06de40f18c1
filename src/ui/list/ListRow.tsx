import { type CSSProperties, memo, type ReactElement, type ReactNode } from 'react';

interface Props<Row> {
  row: Row;
  renderRow: (row: Row) => ReactElement;
}

/** How many rows before its end a browser's list asks for the next page. */
export const AHEAD = 8;

// Rows are as wide as the list, buttons too.
export const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

/**
 * A row in a browser. All but one are as they were; drawing them anew takes a slow phone a quarter of each
 * frame.
 */
export const ListRow = memo(<Row,>({ row, renderRow }: Props<Row>) => (
  <div style={column}>{renderRow(row)}</div>
)) as <Row>(props: Props<Row>) => ReactNode;
