import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useLargeText } from '@/ui/useLargeText';
import { DashboardTile, type DashboardTileProps } from './DashboardTile';

type Figures = Pick<Read<unknown>, 'data' | 'error'>;

export type Tile = Omit<DashboardTileProps, 'title' | 'error'> & {
  title: TextKey;
  isShown?: boolean;
  /** It only leads somewhere. */
  countsNothing?: boolean;
  /** Where its figure comes from, if not from where the others do. */
  read?: Figures;
};

interface Props {
  tiles: Tile[];
  read: Figures;
}

/** Two tiles a row, each as high as its neighbour, or one where words would break. Absent ones leave no hole. */
export function DashboardTileGrid({ tiles, read: ofAll }: Props) {
  const { t } = useTranslation();
  const isLarge = useLargeText();
  return (
    <View style={styles.grid}>
      {tiles.map(({ title, isShown = true, countsNothing, read = ofAll, count, ...tile }) => {
        // The service leaves out what there is none of.
        const figure = { count: count ?? (read.data ? 0 : undefined), error: read.error };
        return (
          isShown && (
            <View key={title} style={[styles.slot, isLarge && styles.wide]}>
              <DashboardTile {...tile} title={t(title)} {...(!countsNothing && figure)} />
            </View>
          )
        );
      })}
    </View>
  );
}

const GAP = 10;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  slot: { width: '50%', padding: GAP / 2 },
  wide: { width: '100%' },
});
