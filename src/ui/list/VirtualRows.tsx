import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { PullToRefresh } from './PullToRefresh';
import { followScroll } from './scrollSpeed';

export interface VirtualRowsProps<Row> {
  data: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Lists that show rows of several kinds recycle them by kind. */
  typeOf?: (row: Row) => string;
  /** Scrolls with the rows, above and below them. */
  header?: ReactElement | null;
  footer?: ReactElement | null;
  onRefresh?: () => Promise<void>;
  /** Whether the rows have come; what stands in their place until then may offer to refresh itself. */
  isLoaded?: boolean;
  /** The last rows have come into view. */
  onEndReached?: () => void;
}

/** Draws only the rows around the visible ones, whatever their heights. It fills its parent. */
export function VirtualRows<Row>({
  data,
  keyOf,
  renderRow,
  typeOf,
  header,
  footer,
  onRefresh,
  onEndReached,
}: VirtualRowsProps<Row>) {
  return (
    <FlashList
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      getItemType={typeOf}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
      onEndReached={onEndReached}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.y)}
    />
  );
}
