import { StyleSheet, View } from 'react-native';
import type { AvailabilityPreferences } from '@/model/scheduling/availability/WeekDayAvailability';
import { useTranslation } from '@/i18n/useTranslation';
import { TileRow } from '@/ui/layout/TileRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { availabilityLimits, useLimitText } from '../availabilityLimits';

const { grey } = theme.colors;

interface Props {
  availability: AvailabilityPreferences;
  /** Writes 40 in place of 40h. */
  asNumbers?: boolean;
}

/** How much a member would like to work, two tiles in a row. */
export function LimitTiles({ availability, asNumbers = false }: Props) {
  const { t } = useTranslation();
  const writeLimit = useLimitText();
  const tiles = availabilityLimits.map(({ name, title, inHours }) => {
    const value = availability[name];
    return (
      <View key={name} style={styles.tile}>
        <Text size={11}>{t(title)}</Text>
        <Text
          size={15}
          weight={value == null ? 'regular' : 'medium'}
          color={grey[value == null ? 700 : 800]}
        >
          {writeLimit({ inHours: inHours && !asNumbers }, value)}
        </Text>
      </View>
    );
  });
  return (
    <View style={styles.rows}>
      {[0, 2, 4, 6].map((first) => (
        <TileRow key={first}>{tiles.slice(first, first + 2)}</TileRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10 },
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 12,
    borderRadius: 6,
    backgroundColor: grey[100],
  },
});
