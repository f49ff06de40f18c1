import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { isSameDate } from '@/model/time/dates';
import { Text } from '@/ui/Text';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  leaveRequest: LeaveRequest;
}

const write = (date: DateTime, isAllDay: boolean) =>
  date.toLocaleString(isAllDay ? DateTime.DATE_FULL : DateTime.DATETIME_MED);

/** One day, or from when to when. */
export function LeaveRequestDatesText({ leaveRequest, ...text }: Props) {
  const { t } = useTranslation();
  const { fromDateTime, toDateTime, fromAllDay, toAllDay } = leaveRequest;
  const from = write(fromDateTime, fromAllDay);
  const isOneDay = fromAllDay && isSameDate(fromDateTime, toDateTime);
  return (
    <Text {...text}>
      {isOneDay ? from : `${t('from')} ${from} ${t('to')} ${write(toDateTime, toAllDay)}`}
    </Text>
  );
}
