import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

const { black, grey } = theme.colors;

interface Props {
  /** What the figures are about. */
  children?: ReactNode;
  figures: { caption?: string; value: string; isMain?: boolean }[];
  badge?: ReactNode;
}

/** Small phones have no room for four columns. */
const NARROW = 350;

/** Whether the figures stand below what they are about: beside it their words would break. */
export function useIsStacked(): boolean {
  const { width } = useWindowDimensions();
  return useLargeText() || width < NARROW;
}

/** A line of the week: the figures of a shift stand above those of its day. */
export function FigureRow({ children, figures, badge }: Props) {
  const isStacked = useIsStacked();
  return (
    <View style={[styles.row, isStacked && styles.stacked]}>
      <View style={[styles.lead, isStacked && styles.whole]}>{children}</View>
      {figures.map(({ caption, value, isMain }, place) => (
        <View key={place} style={[styles.figure, isStacked && styles.asWide]}>
          {caption && (
            <Text size={11} weight={isMain ? 'bold' : undefined} color={isMain ? black : grey[700]}>
              {caption}
            </Text>
          )}
          <Text size={13} weight={isMain ? 'bold' : undefined} color={black}>
            {value}
          </Text>
        </View>
      ))}
      <View style={styles.badge}>{badge}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stacked: { flexWrap: 'wrap' },
  lead: { width: 118 },
  whole: { width: '100%' },
  // Long captions take two lines; the figures stay on one.
  figure: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', gap: 2 },
  // As wide as its words.
  asWide: { flexBasis: 'auto' },
  badge: { width: 18 },
});
