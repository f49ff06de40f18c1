import type { Ref } from 'react';
import { type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { SheetFlatList } from './sheetLists';

export const LIST_HEIGHT = 300;

interface Props<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** Few rows that people want to see together. */
  isWhole?: boolean;
}

/** The list inside a sheet with `hasList`. */
export const BottomSheetFlatList = <Item,>({ isWhole, ...props }: Props<Item>) => (
  <SheetFlatList
    keyboardShouldPersistTaps="handled"
    {...props}
    style={[styles.list, !isWhole && styles.limited]}
  />
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  limited: { maxHeight: LIST_HEIGHT },
});
