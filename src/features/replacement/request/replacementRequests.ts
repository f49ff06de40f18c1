import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { Member } from '@/model/organisation/Member';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { PremiumEventCharacteristics } from '@/model/scheduling/premium/endpoints';
import type { PermissionsSettings } from '@/session/company/settings';

export enum ReplacementFormMode {
  /** The shift goes to an employee who is chosen here. */
  CREATE_ASSIGNATION,
  /** Employees are invited to take it. */
  CREATE_OPEN,
}
const { CREATE_ASSIGNATION, CREATE_OPEN } = ReplacementFormMode;

export type ReplacementFormValues = {
  mode: ReplacementFormMode;
  reason: string;
  /** Who takes the shift: one at most. It stays while the shift is open for a moment. */
  assignedMembers: Member[];
  invitationRuleId: string | null;
  /** Whether a manager decides among those who answer. */
  subsApproval: boolean;
  premiums: EventPremium[];
};

/** The shift's own settings count before those of its place. */
export const getInitialFormValuesFromEvent = (
  { settings, premiums }: ScheduleEvent,
  permissions: PermissionsSettings,
): ReplacementFormValues => ({
  mode: CREATE_OPEN,
  reason: '',
  assignedMembers: [],
  invitationRuleId: settings?.invitationRuleId ?? null,
  subsApproval: settings?.subsApproval ?? permissions.subsApproval?.value ?? true,
  premiums: premiums ?? [],
});

const getChosenMember = ({ mode, assignedMembers: [member] }: ReplacementFormValues) =>
  mode === CREATE_ASSIGNATION ? member : undefined;

/** What decides on who could take over. */
export const getAssignmentOptions = (
  event: ScheduleEvent,
  invitationRuleId: string | null,
): ShiftOptions => ({
  ...getShiftOptions(event),
  // Only this one shift is given away.
  rrule: undefined,
  eventId: event._id,
  memberIdsToExclude: event.memberId ? [event.memberId] : [],
  invitationRuleId: invitationRuleId ?? undefined,
  isReplacement: true,
});

/** What decides on the premiums of whoever takes over. */
export function getPremiumsRequest(
  event: ScheduleEvent,
  values: ReplacementFormValues,
): PremiumEventCharacteristics | undefined {
  const { divisionId, teamId, skillId, locationId, isStandby, isReplacement } = event;
  if (!locationId) return undefined;
  const { startsAt, endsAt, timeZone, rrule } = getShiftOptions(event);
  return {
    startsAt,
    endsAt,
    timeZone,
    rrule,
    divisionId,
    teamId,
    skillId,
    locationId,
    memberId: getChosenMember(values)?._id,
    isStandby,
    isReplacement,
    eventId: event._id,
  };
}

const getReplacementRequestDefaultValues = (values: ReplacementFormValues) => ({
  withMemberId: getChosenMember(values)?._id,
  settings: { invitationRuleId: values.invitationRuleId, subsApproval: values.subsApproval },
  premiums: values.premiums,
});

export const getPostReplacementRequest = (values: ReplacementFormValues) => ({
  reason: values.reason,
  ...getReplacementRequestDefaultValues(values),
});

/** The employee's own reason goes along. */
export const getUpdateReplacementApprovalRequest = (
  values: ReplacementFormValues,
  { request }: ScheduleEvent,
) => ({
  isApproved: true,
  refusalReason: request?.reason,
  ...getReplacementRequestDefaultValues(values),
});

/** Whether the shift, loaded anew, shows that what the form says has been carried out. */
export function isCarriedOut(
  { memberId, request }: ScheduleEvent,
  values: ReplacementFormValues,
  isNew: boolean,
): boolean {
  const member = getChosenMember(values);
  if (member) return memberId === member._id;
  if (!request?.isReplacement) return false;
  return isNew
    ? !request.isRefused && (request.reason ?? '') === values.reason
    : request.isApproved;
}
