import { Pressable, StyleSheet, View } from 'react-native';
import { pressByKey } from '@/platform/pressByKey';
import { Text } from '../Text';
import { theme } from '../theme';
import { useLargeText } from '../useLargeText';

interface Props<Value> {
  segments: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

const { grey, white } = theme.colors;

/** Two or three choices, of which one always holds; side by side where their words have room. */
export function SegmentedControl<Value extends string | number>({
  segments,
  value,
  onChange,
}: Props<Value>) {
  const isLarge = useLargeText();
  return (
    <View role="radiogroup" style={[styles.track, !isLarge && styles.row]}>
      {segments.map((segment) => {
        const isChosen = segment.value === value;
        const choose = () => onChange(segment.value);
        return (
          <Pressable
            key={segment.value}
            role="radio"
            aria-checked={isChosen}
            onPress={choose}
            style={[styles.segment, !isLarge && styles.narrow, isChosen && styles.chosen]}
            {...pressByKey(' ', choose)}
          >
            <Text
              weight={isChosen ? 'semiBold' : 'regular'}
              color={isChosen ? grey[900] : grey[700]}
              style={styles.label}
            >
              {segment.label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flex: 1,
    padding: 2,
    borderRadius: 10,
    backgroundColor: grey[200],
  },
  row: { flexDirection: 'row' },
  segment: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  narrow: { flex: 1 },
  chosen: { backgroundColor: white, ...theme.shadows.card },
  label: { textAlign: 'center' },
});
