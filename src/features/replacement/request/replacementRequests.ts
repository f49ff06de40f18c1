import type { PremiumsOfShift } from '@/features/shifts/premiums/shiftPremiums';
import { getShiftOptions } from '@/model/scheduling/invitation/getShiftOptions';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { Member } from '@/model/organisation/Member';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { PremiumDecisions } from '@/model/scheduling/premium/choosePremiums';
import type { PremiumEventCharacteristics } from '@/model/scheduling/premium/endpoints';
import type { PermissionsSettings } from '@/session/company/settings';
import { isSameText } from '@/ui/form/isSameText';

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
  decidedPremiums: PremiumDecisions;
};

/** The shift's own settings count before those of its place. */
export const getInitialFormValuesFromEvent = (
  { settings }: ScheduleEvent,
  permissions: PermissionsSettings,
): ReplacementFormValues => ({
  mode: CREATE_OPEN,
  reason: '',
  assignedMembers: [],
  invitationRuleId: settings?.invitationRuleId ?? null,
  subsApproval: settings?.subsApproval ?? permissions.subsApproval?.value ?? true,
  decidedPremiums: {},
});

type Taker = Pick<ReplacementFormValues, 'mode' | 'assignedMembers'>;

export const getChosenMember = ({ mode, assignedMembers: [member] }: Taker) =>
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

/** What decides on the premiums of whoever works the shift. */
function getPremiumsRequest(
  event: ScheduleEvent,
  memberId: string | undefined,
): PremiumEventCharacteristics {
  const { divisionId, teamId, skillId, locationId, isStandby, isReplacement } = event;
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
    memberId,
    isStandby,
    isReplacement,
    eventId: event._id,
  };
}

/** The premiums of whoever takes over, beside those that whoever is away has. */
export const getPremiumsOfShift = (
  event: ScheduleEvent,
  values: Taker & Pick<ReplacementFormValues, 'decidedPremiums'>,
): PremiumsOfShift => ({
  stored: event.premiums ?? [],
  former: getPremiumsRequest(event, event.memberId ?? undefined),
  next: getPremiumsRequest(event, getChosenMember(values)?._id),
  decided: values.decidedPremiums,
});

const getReplacementRequestDefaultValues = (
  values: ReplacementFormValues,
  premiums: EventPremium[],
) => ({
  withMemberId: getChosenMember(values)?._id,
  settings: { invitationRuleId: values.invitationRuleId, subsApproval: values.subsApproval },
  premiums,
});

export const getPostReplacementRequest = (
  values: ReplacementFormValues,
  premiums: EventPremium[],
) => ({
  reason: values.reason,
  ...getReplacementRequestDefaultValues(values, premiums),
});

/** The employee's own reason goes along. */
export const getUpdateReplacementApprovalRequest = (
  values: ReplacementFormValues,
  premiums: EventPremium[],
  { request }: ScheduleEvent,
) => ({
  isApproved: true,
  refusalReason: request?.reason,
  ...getReplacementRequestDefaultValues(values, premiums),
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
    ? !request.isRefused && isSameText(request.reason, values.reason)
    : request.isApproved;
}
