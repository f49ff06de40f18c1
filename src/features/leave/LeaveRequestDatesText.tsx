/*
 * Writes the dates of a leave request as one text. Both ends are first placed with the time zone
 * of the current group, and comparing and formatting work on the placed dates. Each end follows
 * its own all-day flag, so one may show an hour and the other not.
 */
import type { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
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
  const { fromAllDay, toAllDay } = leaveRequest;
  const { from, to } = placeLeave(leaveRequest, useCurrentGroup()?.timeZone);
  const start = write(from, fromAllDay);
  // Both flags are needed: 8:00 to 12:00 falls on one date too, but would lose its hours here.
  const isOneDay = fromAllDay && toAllDay && isSameDate(from, to);
  return (
    <Text {...text}>
      {isOneDay ? start : `${t('from')} ${start} ${t('to')} ${write(to, toAllDay)}`}
    </Text>
  );
}
