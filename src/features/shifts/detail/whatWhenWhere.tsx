import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useEventUtils } from '@/model/scheduling/event/useEventUtils';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { openMap } from '@/platform/openMap';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { InfoRow } from './InfoRow';
import { PremiumAmountText } from './PremiumAmountText';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
}

/** Whose shift it was first. */
export function ReplacesRow({ event: { initialRequestInfoWithRelations: first } }: Props) {
  const { t } = useTranslation();
  const isOther =
    first?.type === EventRequestType.Replacement || first?.type === EventRequestType.Swap;
  if (!isOther || !first.member) return null;
  return (
    <InfoRow
      leftIcon="material-community/swap-horizontal-circle-outline"
      title={`${t('event:detail.replaces')} ${first.member.fullName}`}
    />
  );
}

export function TimeRow({ event }: Props) {
  const { formatDate, formatDuration } = useLocalization();
  const { getFormattedHours } = useEventUtils();
  const { duration, endsAtDateTime, startsAtDateTime } = event;
  const isEndKnown = !event.hideEndsAt && endsAtDateTime.isValid;
  const write = (day: DateTime) => formatDate(day, dateFormats.fullWithWeekday);
  return (
    <InfoRow
      leftIcon="custom/calendar"
      title={getFormattedHours(event) + (isEndKnown ? ` (${formatDuration(duration)})` : '')}
    >
      <Text color={grey[700]} style={styles.dates}>
        {write(startsAtDateTime)}
        {endsAtDateTime.isValid &&
          event.spansMultipleDays &&
          ` - ${isEndKnown ? write(endsAtDateTime) : '?'}`}
      </Text>
    </InfoRow>
  );
}

export function RecurrenceRow({ event }: Props) {
  const { t, i18n } = useTranslation();
  const rule = event.getRecurrenceRule();
  if (!event.isRecurrent) return null;
  return (
    <InfoRow
      leftIcon="custom/event-repeat"
      title={
        <>
          {t('event:recurrence.shift')}
          {!!event.code && (
            <Text weight="regular" color={grey[700]}>
              {` (${t('fields.id')}: ${event.code})`}
            </Text>
          )}
        </>
      }
    >
      {rule && rRuleToText(rule, i18n.language)}
    </InfoRow>
  );
}

export function LocationRow({ event: { location, subLocation } }: Props) {
  const { getLocalizedValue } = useLocalization();
  if (!location) return null;
  const { address, geo } = location.locData;
  return (
    <InfoRow
      leftIcon="custom/location"
      title={[location.getName(), getLocalizedValue(subLocation?.names)]
        .filter(Boolean)
        .join(' - ')}
    >
      {!!address && (
        <TextLink
          weight="medium"
          onPress={() =>
            void openMap({ address, latitude: geo?.latitude, longitude: geo?.longitude })
          }
        >
          {address}
        </TextLink>
      )}
    </InfoRow>
  );
}

export function PremiumsRow({ event: { premiums } }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  if (!premiums?.length) return null;
  return (
    <InfoRow leftIcon="custom/monetization" title={t('timesheet:premiums')}>
      <View>
        {premiums.map((premium, place) => (
          <Text key={place} color={grey[700]}>
            {getLocalizedValue(premium.names)} (<PremiumAmountText premium={premium} />)
          </Text>
        ))}
      </View>
    </InfoRow>
  );
}

const styles = StyleSheet.create({ dates: { textTransform: 'capitalize' } });
