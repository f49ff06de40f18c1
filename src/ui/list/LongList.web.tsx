import { memo, type ReactElement, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

interface Props<Row> {
  data: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
}
const Item = memo(function Item<Row>({ row, renderRow }: { row: Row; renderRow: (row: Row) => ReactElement }) {
  return renderRow(row);
}) as <Row>(p: { row: Row; renderRow: (row: Row) => ReactElement }) => ReactElement;

const H = 52;
const N = Number(new URLSearchParams(globalThis.location?.search).get('n') ?? 24);
const RECYCLE = new URLSearchParams(globalThis.location?.search).get('r') === '1';

export function LongList<Row>({ data, keyOf, renderRow }: Props<Row>) {
  const [first, setFirst] = useState(0);
  const last = Math.min(data.length, first + N);
  return (
    <ScrollView
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) => {
        const next = Math.max(0, Math.floor(nativeEvent.contentOffset.y / H) - 4);
        if (next !== first) setFirst(next);
      }}
    >
      <View style={{ height: first * H }} />
      {data.slice(first, last).map((row, i) => (
        <Item key={RECYCLE ? (first + i) % N : keyOf(row)} row={row} renderRow={renderRow} />
      ))}
      <View style={{ height: (data.length - last) * H }} />
    </ScrollView>
  );
}
