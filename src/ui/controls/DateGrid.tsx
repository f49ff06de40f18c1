import type { DateTime, DateTimeFormatOptions } from 'luxon';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

const { grey, primary } = theme.colors;

interface Props {
  dates: DateTime[];
  /** How each date is written. */
  format: DateTimeFormatOptions;
  isCurrent: (date: DateTime) => boolean;
  isSelected: (date: DateTime) => boolean;
  onSelect: (date: DateTime) => void;
}

/** Twelve months, or years, to choose from. */
export const DateGrid = ({ dates, format, isCurrent, isSelected, onSelect }: Props) => (
  <View style={styles.grid}>
    {dates.map((date) => (
      <Pressable
        key={date.toMillis()}
        role="button"
        aria-selected={isSelected(date)}
        // Browsers know only tabs and options as selected.
        {...{ 'aria-pressed': isSelected(date) }}
        onPress={() => onSelect(date)}
        style={({ pressed }) => [
          styles.cell,
          isSelected(date) && styles.selected,
          pressed && styles.pressed,
        ]}
      >
        <Text
          weight={isCurrent(date) ? 'bold' : 'medium'}
          color={isCurrent(date) ? primary[500] : grey[700]}
        >
          {date.toLocaleString(format)}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 8 },
  cell: {
    width: '33.33%',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
  },
  selected: { borderColor: primary[400] },
  pressed: { backgroundColor: grey[100] },
});
