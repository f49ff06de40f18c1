import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { readInstant } from '@/model/time/instants';
import { Banner } from '@/ui/display/Banner';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import { findAssignationTimes } from './findAssignationTimes';

interface Props {
  event: ScheduleEvent;
  style?: StyleProp<ViewStyle>;
}

/** Tells when a shift is given to one of those who are interested, without anybody choosing. */
export function InvitationsAutoAssignBanner({ event, style }: Props): ReactElement | null {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const now = useNow().toMillis();
  const { automaticAssignations, answers } = event.request ?? {};
  if (!automaticAssignations?.length || !answers?.length) return null;

  const [date1, date2] = findAssignationTimes(event, now).map((at) =>
    formatDateAndTime(readInstant(at)),
  );
  if (!date1)
    return (
      <Banner severity="warning" iconName="material-community/information-outline" style={style}>
        {t('event:manageShift.failedAutomaticAssignations')}
      </Banner>
    );
  const tags = { BoldText: <Text size={13} weight="bold" color={theme.colors.white} /> };
  return (
    <Banner severity="secondary" iconName="material-community/auto-fix" style={style}>
      {date2 ? (
        <RichText
          i18nKey="event:manageShift.upcomingAutomaticAssignations"
          values={{ date1, date2 }}
          tags={tags}
        />
      ) : (
        <RichText
          i18nKey="event:manageShift.upcomingAutomaticAssignation"
          values={{ date: date1 }}
          tags={tags}
        />
      )}
    </Banner>
  );
}
