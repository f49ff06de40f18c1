import type { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/TextKey';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import type { Member } from '@/model/organisation/Member';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

const { t } = i18n;

const writeInstant = (dateTime: DateTime) => dateTime.toLocaleString(dateFormats.mediumWithTime);

/** Nothing unless both are known. */
const write = (
  key: TextKey,
  member: Member | undefined,
  dateTime: DateTime | undefined,
  format = writeInstant,
) =>
  member && dateTime?.isValid
    ? t(key, { name: member.fullName, date: format(dateTime) })
    : undefined;

export function getValidatedByText(
  { clocking, clockingWithRelations, fromTimeEntry }: ScheduleEventWithRelations,
  formatDateAndTime: (dateTime: DateTime) => string,
): string | undefined {
  if (!clocking?.isValidated) return undefined;
  return (
    write(
      fromTimeEntry ? 'event:detail.timeEntryValidatedBy' : 'event:detail.clockingValidatedBy',
      clockingWithRelations?.validatedByMember,
      clocking.validatedAtDateTime,
      formatDateAndTime,
    ) ?? t('event:detail.validatedByBrainClocking')
  );
}

export function getLockedByText({
  clocking,
  clockingWithRelations,
  fromTimeEntry,
}: ScheduleEventWithRelations): string | undefined {
  if (!clocking?.isValidated || !clocking.locked) return undefined;
  return write(
    fromTimeEntry ? 'event:detail.timeEntryLockedBy' : 'event:detail.clockingLockedBy',
    clockingWithRelations?.lockedByMember,
    clocking.lockedAtDateTime,
  );
}

/** Who did what with the shift, and when. */
export function getLogInformation(
  event: ScheduleEventWithRelations,
  formatDateAndTime: (dateTime: DateTime) => string,
): string[] {
  const lines = [
    write('event:detail.createdBy', event.createdByMember, event.createdAtDateTime),
    write('event:detail.updatedBy', event.updatedByMember, event.updatedAtDateTime),
    write(
      'event:detail.clockingUpdatedBy',
      event.clockingWithRelations?.updatedByMember,
      event.clocking?.updatedAtDateTime,
    ),
    write(
      event.isRefused ? 'event:detail.shiftRefusedBy' : 'event:detail.shiftApprovedBy',
      event.approvalUpdatedByMember,
      event.approvalUpdatedAtDateTime,
    ),
    write(
      event.isRequestRefused ? 'event:detail.requestRefusedBy' : 'event:detail.requestApprovedBy',
      event.requestApprovalMember,
      event.requestApprovalAtDateTime,
    ),
    getValidatedByText(event, formatDateAndTime),
    getLockedByText(event),
  ];
  return lines.filter((line) => line !== undefined);
}
