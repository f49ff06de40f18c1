import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/ui/useLargeText';

/** Two tiles a row, each as high as its neighbour, or one where words would break. Absent ones leave no hole. */
export function DashboardTileGrid({ children }: { children: ReactNode }) {
  const isLarge = useLargeText();
  return (
    <View style={styles.grid}>
      {Children.toArray(children).map((tile, place) => (
        <View key={place} style={[styles.slot, isLarge && styles.wide]}>
          {tile}
        </View>
      ))}
    </View>
  );
}

const GAP = 10;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  slot: { width: '50%', padding: GAP / 2 },
  wide: { width: '100%' },
});
