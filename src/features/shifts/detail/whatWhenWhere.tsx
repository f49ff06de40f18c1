import { View } from 'react-native';
import { formatPremium } from '@/model/formatting/formatPremium';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { keepTogether } from '@/model/formatting/keepTogether';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { openMap } from '@/platform/openMap';
import { reachAround } from '@/ui/Reach';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';
import { InfoRow } from './InfoRow';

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
  const { formatDate } = useLocalization();
  const texts = useEventDisplayTexts(event);
  const { endsAtDateTime, isEndKnown } = event;
  return (
    <InfoRow
      leftIcon="custom/calendar"
      title={
        <Text size={16} weight="bold">
          {texts.getHours(false, false) + (isEndKnown ? ` ${texts.duration}` : '')}
        </Text>
      }
    >
      <Text color={grey[700]}>
        {toCapFirstLetter(texts.date)}
        {endsAtDateTime.isValid &&
          event.spansMultipleDays &&
          (isEndKnown ? ` -\n${formatDate(endsAtDateTime, dateFormats.fullWithWeekday)}` : ' - ?')}
      </Text>
    </InfoRow>
  );
}

export function RecurrenceRow({ event }: Props) {
  const { t } = useTranslation();
  const { recurrence } = useEventDisplayTexts(event);
  if (!event.isRecurrent) return null;
  return (
    <InfoRow
      leftIcon="custom/event-repeat"
      title={
        <>
          {t('event:recurrence.shift')}
          {!!event.code && (
            <Text weight="regular" color={grey[700]}>
              {` (${t('fields.id')}: ${keepTogether(event.code)})`}
            </Text>
          )}
        </>
      }
    >
      {recurrence}
    </InfoRow>
  );
}

export function LocationRow({ event: { location, subLocation } }: Props) {
  const nameOf = useNameOf();
  if (!location) return null;
  const { address, geo } = location.locData ?? {};
  return (
    <InfoRow
      leftIcon="custom/location"
      title={[location.getName(), nameOf(subLocation)].filter(Boolean).join(' - ')}
    >
      {!!address && (
        <TextLink
          weight="medium"
          style={reachAround}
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
  const nameOf = useNameOf();
  if (!premiums?.length) return null;
  return (
    <InfoRow leftIcon="custom/monetization" title={t('timesheet:premiums')}>
      <View>
        {premiums.map((premium, place) => (
          <Text key={place} color={grey[700]}>
            {`${nameOf(premium)} (${formatPremium(premium)})`}
          </Text>
        ))}
      </View>
    </InfoRow>
  );
}
