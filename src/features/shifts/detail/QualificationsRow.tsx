import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Qualification } from '@/model/organisation/Qualification';
import type { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import {
  getMemberQualification,
  getMemberQualificationStatus,
  QualificationExpireStatus,
} from '../qualifications/memberQualificationStatus';
import { InfoRow } from './InfoRow';

const { error, grey, warning } = theme.colors;
const { EXPIRED, MISSING, NONE } = QualificationExpireStatus;

export type Requirements = {
  qualifications: readonly Qualification[];
  failure?: ComponentProps<typeof NotLoadedRow>;
  /** Absent while nobody knows what the member holds. */
  memberQualifications?: readonly MemberQualification[];
};

interface Props {
  event: ScheduleEvent;
  requirements: Requirements;
}

/** What the shift requires, and whether its member has it. */
export function QualificationsRow({ event, requirements }: Props) {
  const { t } = useTranslation();
  const { qualifications, failure } = requirements;
  // Nobody works an open shift yet.
  const held = event.isOpen ? undefined : requirements.memberQualifications;
  if (failure && event.qualifications?.length)
    return (
      <InfoRow
        leftIcon="custom/qualification"
        iconAlign="flex-start"
        title={t('event:detail.qualifications')}
      >
        <NotLoadedRow {...failure} />
      </InfoRow>
    );
  if (!event.qualifications || !qualifications.length) return null;
  const { startsAt } = event;
  const isLacking =
    held &&
    qualifications.some((one) => getMemberQualificationStatus(one, held, startsAt) !== NONE);
  return (
    <InfoRow
      leftIcon="custom/qualification"
      iconAlign="flex-start"
      title={
        <>
          {t('event:detail.qualifications')}{' '}
          {isLacking && <Icon inText name="custom/expired" size={16} color={warning[400]} />}
        </>
      }
    >
      {qualifications.map((qualification) => (
        <EventDetailQualificationsText
          key={qualification._id}
          qualification={qualification}
          memberQualifications={held}
          startsAt={startsAt}
        />
      ))}
    </InfoRow>
  );
}

interface LineProps {
  qualification: Qualification;
  memberQualifications?: readonly MemberQualification[];
  startsAt: number;
}

function EventDetailQualificationsText({
  qualification,
  memberQualifications: held,
  startsAt,
}: LineProps) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const nameOf = useNameOf();
  const readTime = useCompanyTime();
  const status = held && getMemberQualificationStatus(qualification, held, startsAt);
  const endsAt = held && getMemberQualification(held, qualification, startsAt)?.toDate;
  const now = useNow().toMillis();
  const writeEnd = (date: string) =>
    endsAt && endsAt > now
      ? `${t('qualifications:list.toDate')} ${date}`
      : t('qualifications:statuses.expiredSince', { date });
  return (
    <View>
      <Text color={grey[700]}>• {nameOf(qualification)}</Text>
      {status === EXPIRED && endsAt && (
        <Text color={warning[700]} style={styles.status}>
          {writeEnd(formatDate(readTime(endsAt)))}
        </Text>
      )}
      {status === MISSING && (
        <Text color={error[600]} style={styles.status}>
          {t('qualifications:statuses.missing')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ status: { marginStart: 10 } });
