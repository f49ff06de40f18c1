import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { NextPage, Read } from '@/http/useRead';
import { NotLoaded } from '../display/NotLoaded';
import { Spinner } from '../display/Spinner';
import { FAB_SPACE } from '../FloatingButton';
import { StaleNotice } from './StaleNotice';
import { VirtualRows, type VirtualRowsProps } from './VirtualRows';

export interface LongListProps<Row> extends Omit<
  VirtualRowsProps<Row>,
  'data' | 'isLoaded' | 'onRefresh' | 'onEndReached'
> {
  /** Absent until the first answer has come. */
  data: readonly Row[] | undefined;
  /** Where the rows come from: it tells why there are none, brings new ones and the next page. */
  read?: Pick<Read<unknown>, 'error' | 'refresh'> & Partial<NextPage>;
  /** In place of rows when there are none. */
  empty?: ReactElement;
  /** It opens at its last row, older ones come before the first, and new ones leave it where it is. */
  fromEnd?: boolean;
  /** A round button lies over the last rows: they can be scrolled out from under it. */
  besideFab?: boolean;
}

/** The app's list, for three rows as for thousands. Loading, empty and failed look the same everywhere. */
export function LongList<Row>({
  data,
  read,
  empty,
  footer,
  besideFab,
  fromEnd,
  ...rows
}: LongListProps<Row>) {
  const { height } = useWindowDimensions();
  const state = data?.length ? undefined : (
    <View style={[styles.state, { minHeight: height / 2 }]}>
      {data ? empty : <NotLoaded {...read} />}
    </View>
  );
  const staleFor = data && read?.error;
  return (
    <View style={styles.frame}>
      <VirtualRows
        {...rows}
        data={data ?? []}
        footer={
          <>
            {state ?? (read?.isLoadingMore && !fromEnd ? <NotLoaded /> : footer)}
            {(staleFor || besideFab) && <View style={styles.belowNotice} />}
          </>
        }
        isLoaded={!!data}
        fromEnd={fromEnd}
        onRefresh={fromEnd ? undefined : read?.refresh}
        onEndReached={read?.loadMore}
      />
      {fromEnd && read?.isLoadingMore && (
        // Above the rows, which would move for it.
        <View style={styles.loadingOlder}>
          <Spinner />
        </View>
      )}
      {staleFor && <StaleNotice error={staleFor} besideFab={besideFab} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  state: { justifyContent: 'center' },
  loadingOlder: { position: 'absolute', top: 12, start: 0, end: 0, pointerEvents: 'none' },
  /** The last row can be scrolled out from under what lies over the foot. */
  belowNotice: { height: FAB_SPACE },
});
