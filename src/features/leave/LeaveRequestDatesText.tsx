import type { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { isSameDate } from '@/model/time/dates';
import { Text } from '@/ui/Text';

interface Props extends Omit<ComponentProps<typeof Text>, 'children'> {
  leaveRequest: LeaveRequest;
}

/** One day, or from when to when. */
export function LeaveRequestDatesText({ leaveRequest, ...text }: Props) {
  const { t } = useTranslation();
  const { formatDate, formatDateAndTime } = useLocalization();
  const write = (date: DateTime, isAllDay: boolean) =>
    isAllDay ? formatDate(date, dateFormats.full) : formatDateAndTime(date);
  const { fromDateTime, toDateTime, fromAllDay, toAllDay } = leaveRequest;
  const from = write(fromDateTime, fromAllDay);
  const isOneDay = fromAllDay && toAllDay && isSameDate(fromDateTime, toDateTime);
  return (
    <Text {...text}>
      {isOneDay ? from : `${t('from')} ${from} ${t('to')} ${write(toDateTime, toAllDay)}`}
    </Text>
  );
}
