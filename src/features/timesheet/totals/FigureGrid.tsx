/*
 * Lays out a title and captioned figures in a wrapping grid that adapts to the text size. The main
 * figure is set in stronger type and moved to the end of its line.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

/**
 * The caption is also the React key, so two figures in one grid must not share it.
 */
type Figure = { caption: string; value: string; isMain?: boolean };

/** Figures under their captions, three to a line. */
export function FigureGrid({ title, figures }: { title: string; figures: Figure[] }) {
  const isLarge = useLargeText();
  // Three cells of 33.3% come to 99.9% and fit a line. With large text the later width of 50%
  // wins, leaving two. The title takes 100% and so has a line to itself.
  return (
    <View style={styles.grid}>
      <Text role="heading" size={11} weight="bold" color={grey[700]} style={styles.title}>
        {title}
      </Text>
      {figures.map(({ caption, value, isMain }) => (
        <View key={caption} style={[styles.cell, isLarge && styles.wide, isMain && styles.last]}>
          <Text
            size={isMain ? 12 : 11}
            weight={isMain ? 'bold' : undefined}
            color={isMain ? black : grey[700]}
            style={isMain && styles.capitals}
          >
            {caption}
          </Text>
          <Text weight="bold" color={black}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const { black, grey } = theme.colors;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  title: { width: '100%', textTransform: 'uppercase' },
  cell: { width: '33.3%', justifyContent: 'flex-end', gap: 2, paddingEnd: 8 },
  wide: { width: '50%' },
  last: { marginStart: 'auto', paddingEnd: 0 },
  capitals: { textTransform: 'uppercase' },
});
