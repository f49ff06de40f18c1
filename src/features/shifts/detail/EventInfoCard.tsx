import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useEventUtils } from '@/model/scheduling/event/useEventUtils';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { InfoRow } from './InfoRow';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
}

/** All that is known about a shift, one fact below the other. */
export function EventInfoCard({ event }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  return (
    <View style={styles.card}>
      <Text size={16} weight="bold">
        {event.member?.fullName ?? t('event:manage.modes.openShift')}
      </Text>
      <Text color={grey[700]}>{getLocalizedValue(event.skill?.names)}</Text>
      <WhenRow event={event} />
    </View>
  );
}

function WhenRow({ event }: Props) {
  const { formatDate, formatDuration } = useLocalization();
  const { getFormattedHours } = useEventUtils();
  const { duration, endsAtDateTime, hideEndsAt, spansMultipleDays, startsAtDateTime } = event;
  const write = (day: typeof startsAtDateTime) => formatDate(day, dateFormats.fullWithWeekday);
  return (
    <InfoRow leftIcon="custom/calendar">
      <Text weight="medium">
        {getFormattedHours(event)}
        {!hideEndsAt && ` (${formatDuration(duration)})`}
      </Text>
      <Text color={grey[700]} style={styles.date}>
        {write(startsAtDateTime)}
        {spansMultipleDays && ` - ${hideEndsAt ? '?' : write(endsAtDateTime)}`}
      </Text>
    </InfoRow>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  date: { textTransform: 'capitalize' },
});
