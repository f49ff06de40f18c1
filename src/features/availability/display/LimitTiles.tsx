import { StyleSheet, View } from 'react-native';
import type { AvailabilityPreferences } from '@/model/scheduling/availability/WeekDayAvailability';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type AvailabilityLimit, useLimitText } from '../availabilityLimits';
import { LimitRows } from './LimitRows';

const { grey } = theme.colors;

interface Props {
  availability: AvailabilityPreferences;
  /** Writes 40 in place of 40h. */
  asNumbers?: boolean;
}

/** How much a member would like to work. */
export function LimitTiles({ availability, asNumbers = false }: Props) {
  const { t } = useTranslation();
  const writeLimit = useLimitText();
  const renderLimit = ({ name, title, inHours }: AvailabilityLimit) => {
    const value = availability[name];
    return (
      <View style={styles.tile}>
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
  };
  return <LimitRows renderLimit={renderLimit} />;
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 12,
    borderRadius: 6,
    backgroundColor: grey[100],
  },
});
