import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { PullToRefresh } from './PullToRefresh';
import { followScroll } from './scrollSpeed';

export interface VirtualRowsProps<Row> {
  data: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Lists that show rows of several kinds recycle them by kind. */
  typeOf?: (row: Row) => string;
  /** Whether the row stays at the top while those below it scroll, up to the next such row. */
  isSticky?: (row: Row) => boolean;
  /** Scrolls with the rows, above and below them. */
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** What is typed into the search above the list: whoever changes it reads what is found from the top. */
  search?: string;
  /** Whether the header is so high that a phone's keyboard would cover a field in it. */
  hasLowFields?: boolean;
  onRefresh?: () => Promise<void>;
  /** Whether the rows have come; what stands in their place until then may offer to refresh itself. */
  isLoaded?: boolean;
  /** The last rows have come into view; with `fromEnd`, the first ones. */
  onEndReached?: () => void;
  /** Opens at the last row, stays there while new ones come, and anywhere else keeps its place. */
  fromEnd?: boolean;
  /** With `fromEnd`, whether a new last row is gone to from everywhere. */
  isFollowed?: (row: Row) => boolean;
}

/** Draws only the rows around the visible ones, whatever their heights. It fills its parent. */
export function VirtualRows<Row>({
  data,
  keyOf,
  renderRow,
  typeOf,
  isSticky,
  header,
  footer,
  search,
  hasLowFields = false,
  onRefresh,
  onEndReached,
  fromEnd = false,
  isFollowed,
}: VirtualRowsProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  const last = data.at(-1);
  const follow = useEffectEvent(() => {
    if (last && isFollowed?.(last)) list.current?.scrollToEnd({ animated: true });
  });
  const lastKey = last && keyOf(last);
  useEffect(() => follow(), [lastKey]);

  const lastSearch = useRef(search);
  useEffect(() => {
    if (search === lastSearch.current) return;
    lastSearch.current = search;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

  const isAtEnd = useRef(true);
  const stayingAtEnd = fromEnd && {
    // Android has gone there before the rows had their heights, and stopped above the end.
    onLoad: () => list.current?.scrollToEnd({ animated: false }),
    // The list follows new rows by itself, but not a keyboard that rises below it.
    onLayout() {
      if (isAtEnd.current) list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
    },
  };

  return (
    <FlashList
      ref={list}
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      getItemType={typeOf}
      stickyHeaderIndices={isSticky && data.flatMap((row, index) => (isSticky(row) ? index : []))}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderScrollComponent={hasLowFields ? AboveKeyboard : undefined}
      refreshControl={onRefresh && <PullToRefresh onRefresh={onRefresh} />}
      onEndReached={fromEnd ? undefined : onEndReached}
      onStartReached={fromEnd ? onEndReached : undefined}
      // Otherwise it would follow its first row down when others come above that.
      maintainVisibleContentPosition={fromEnd ? atEnd : { disabled: true }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        followScroll(contentOffset.y);
        isAtEnd.current = contentOffset.y + layoutMeasurement.height > contentSize.height - NEAR;
      }}
      {...stayingAtEnd}
    />
  );
}

/** The first rows stay in sight below the field: they answer what is typed. */
const AboveKeyboard = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView {...props} bottomOffset={160} />
);

/** So near, in points, somebody is at the end. */
const NEAR = 40;

const atEnd = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.1,
  animateAutoScrollToBottom: false,
};
