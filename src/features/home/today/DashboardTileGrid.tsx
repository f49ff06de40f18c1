import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two tiles a row, each as high as its neighbour. Absent ones leave no hole. */
export const DashboardTileGrid = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>
    {Children.toArray(children).map((tile, place) => (
      <View key={place} style={styles.slot}>
        {tile}
      </View>
    ))}
  </View>
);

const GAP = 10;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  slot: { width: '50%', padding: GAP / 2 },
});
