import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lists side by side, each of which gives a part of the value. */
export const PickerColumns = ({ children }: { children: ReactNode }) => (
  <View style={styles.columns}>
    {Children.toArray(children).map((list, place) => (
      <View key={place} style={styles.column}>
        {list}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
});
