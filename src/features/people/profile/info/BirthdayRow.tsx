import { DateTime } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { wallClockIn } from '@/model/time/wallClock';
import { DateFieldRow } from '../../fields/DateFieldRow';
import { useInfoField } from './useMemberInfo';

interface Props {
  memberInfo?: MemberInfo;
  disabled: boolean;
}

const toBody = ({ birthdayAt = 0 }: Pick<MemberInfo, 'birthdayAt'>) => ({
  birthdayAt,
  birthday: wallClockIn(DateTime.fromMillis(birthdayAt, { zone: 'utc' }), 'local').toISO() ?? '',
});

/** The same day wherever somebody looks at it: it is kept in UTC. */
export function BirthdayRow({ memberInfo, disabled }: Props) {
  const { t } = useTranslation();
  const field = useInfoField(memberInfo, 'birthdayAt', { toBody });
  return (
    <DateFieldRow
      {...field}
      title={t('settings:birthdayAt')}
      date={memberInfo?.birthday}
      placeholder={t('notDefined')}
      disabled={disabled}
      onPick={(date) => field.dialog.onEditValue(wallClockIn(date, 'utc').toMillis())}
    />
  );
}
