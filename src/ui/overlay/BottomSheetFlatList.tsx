import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

/** The list inside a sheet with `hasList`; never higher than 300. */
export function BottomSheetFlatList<Item>(props: FlatListProps<Item>) {
  return <FlatList keyboardShouldPersistTaps="handled" {...props} style={styles.list} />;
}

const styles = StyleSheet.create({ list: { maxHeight: 300, flexGrow: 0, flexShrink: 1 } });
