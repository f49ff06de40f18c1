import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { followScroll } from './scrollSpeed';

export interface LongListProps<Row> {
  data: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Lists that show rows of several kinds recycle them by kind. */
  typeOf?: (row: Row) => string;
}

/** A list of thousands, which fills its parent. */
export const LongList = <Row,>({ data, keyOf, renderRow, typeOf }: LongListProps<Row>) => (
  <FlashList
    data={data}
    keyExtractor={keyOf}
    renderItem={({ item }) => renderRow(item)}
    getItemType={typeOf}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.y)}
  />
);
