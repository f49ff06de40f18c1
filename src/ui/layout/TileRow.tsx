import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '../useLargeText';

interface Props {
  children: ReactNode;
  /** How wide each is beside the others; all the same when absent. */
  widths?: readonly number[];
}

/** Tiles side by side, or one below the other where large texts would break their words. */
export function TileRow({ children, widths = [] }: Props) {
  const isLarge = useLargeText();
  return (
    <View style={[styles.tiles, !isLarge && styles.row]}>
      {Children.toArray(children).map((tile, place) => (
        <View key={place} style={!isLarge && { flex: widths[place] ?? 1 }}>
          {tile}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexGrow: 1, flexShrink: 1, gap: 10 },
  row: { flexDirection: 'row' },
});
