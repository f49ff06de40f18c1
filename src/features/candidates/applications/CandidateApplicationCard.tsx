/*
 * Fills the header of the shared application card with the facts of the shift applied for. Each
 * line stands on its own and is left out when its value is missing, so a sparse shift gives a
 * shorter header and not an empty line.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { Chip } from '@/ui/display/Chip';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ApplicationCard, type ApplicationProps } from './ApplicationCard';

/** An application to a published shift: where, as what, when, and for how much. */
export function CandidateApplicationCard(props: ApplicationProps) {
  const { t, i18n } = useTranslation();
  const { formatDate, formatDuration, formatHourlyWages, formatTime, getLocalizedValue } =
    useLocalization();
  const event = props.application.marketEvent;
  // An application may come without its event; the empty object then leaves start, end and
  // duration undefined, and only the frame with the age of the application remains.
  const { startsAtDateTime: start, endsAtDateTime: end, duration } = event ?? {};
  const position = getLocalizedValue(event?.positionNames);
  // The hours need start, end and duration together, while the start date needs just the start. A
  // shift from 8:00 to 16:00 without a duration therefore still shows its date.
  return (
    <ApplicationCard {...props}>
      {!!event?.locationName && <Chip fullWidth>{event.locationName}</Chip>}
      {!!position && <Text weight="bold">{position}</Text>}
      {start && end && duration && (
        <Text>
          {`${formatTime(start)} ${t('dashboard:to')} ${formatTime(end)} (${formatDuration(duration)})`}
        </Text>
      )}
      {start && (
        <Text>{`${t('event:candidateDetail.application.startsOn')} ${formatDate(start)}`}</Text>
      )}
      {event?.recurrenceRule && <Text>{rRuleToText(event.recurrenceRule, i18n.language)}</Text>}
      {!!event?.hourlyWages?.length && (
        <View style={styles.wages}>
          <Icon name="custom/hourly-wage" color={theme.colors.grey[700]} />
          <Text>{formatHourlyWages(event.hourlyWages, i18n.language)}</Text>
        </View>
      )}
    </ApplicationCard>
  );
}

const styles = StyleSheet.create({
  wages: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
