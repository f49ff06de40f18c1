import type { Ref } from 'react';
import { type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { SheetFlatList } from './sheetLists';

export const LIST_HEIGHT = 300;

interface Props<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** The list inside a sheet with `hasList`. */
export const BottomSheetFlatList = <Item,>(props: Props<Item>) => (
  <SheetFlatList keyboardShouldPersistTaps="handled" {...props} style={styles.list} />
);

const styles = StyleSheet.create({
  list: { maxHeight: LIST_HEIGHT, flexGrow: 0, flexShrink: 1 },
});
