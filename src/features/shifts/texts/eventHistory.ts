import type { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/TextKey';
import type { Member } from '@/model/organisation/Member';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

const { t } = i18n;

type FormatInstant = (dateTime: DateTime) => string;

/** Nothing unless both are known. */
const write = (
  key: TextKey,
  member: Member | undefined,
  dateTime: DateTime | undefined,
  format: FormatInstant,
) =>
  member && dateTime?.isValid
    ? t(key, { name: member.fullName, date: format(dateTime) })
    : undefined;

export function getValidatedByText(
  { clocking, clockingWithRelations, fromTimeEntry }: ScheduleEventWithRelations,
  format: FormatInstant,
): string | undefined {
  if (!clocking?.isValidated) return undefined;
  return (
    write(
      fromTimeEntry ? 'event:detail.timeEntryValidatedBy' : 'event:detail.clockingValidatedBy',
      clockingWithRelations?.validatedByMember,
      clocking.validatedAtDateTime,
      format,
    ) ?? t('event:detail.validatedByBrainClocking')
  );
}

export function getLockedByText(
  { clocking, clockingWithRelations, fromTimeEntry }: ScheduleEventWithRelations,
  format: FormatInstant,
): string | undefined {
  if (!clocking?.isValidated || !clocking.locked) return undefined;
  return write(
    fromTimeEntry ? 'event:detail.timeEntryLockedBy' : 'event:detail.clockingLockedBy',
    clockingWithRelations?.lockedByMember,
    clocking.lockedAtDateTime,
    format,
  );
}

/** Who did what with the shift, and when. */
export function getLogInformation(
  event: ScheduleEventWithRelations,
  format: FormatInstant,
): string[] {
  const { request } = event;
  // What was decided before says nothing of what waits now.
  const isRequestUndecided = !!request && !request.isApproved && !request.isRefused;
  const lines = [
    write('event:detail.createdBy', event.createdByMember, event.createdAtDateTime, format),
    write('event:detail.updatedBy', event.updatedByMember, event.updatedAtDateTime, format),
    write(
      'event:detail.clockingUpdatedBy',
      event.clockingWithRelations?.updatedByMember,
      event.clocking?.updatedAtDateTime,
      format,
    ),
    write(
      event.isRefused ? 'event:detail.shiftRefusedBy' : 'event:detail.shiftApprovedBy',
      event.approvalUpdatedByMember,
      event.approvalUpdatedAtDateTime,
      format,
    ),
    write(
      event.isRequestRefused ? 'event:detail.requestRefusedBy' : 'event:detail.requestApprovedBy',
      isRequestUndecided ? undefined : event.requestApprovalMember,
      event.requestApprovalAtDateTime,
      format,
    ),
    getValidatedByText(event, format),
    getLockedByText(event, format),
  ];
  return lines.filter((line) => line !== undefined);
}
