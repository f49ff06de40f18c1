import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { Refusal } from '../../frame/Refusal';
import { keepSetAmounts } from '../pay';
import type { Viewer } from '../Viewer';
import { decideSoon } from './decideSoon';
import type { Shift } from './Shift';
import { giveTo, inviteNext } from './staffShift';

type Replacement = {
  reason?: string;
  withMemberId?: string;
  settings?: { invitationRuleId?: string | null; subsApproval?: boolean };
  premiums?: Shift['premiums'];
};

const requestBy = (shift: Shift, reason: string | undefined, status: ApprovalStatus) => ({
  type: EventRequestType.Replacement,
  memberId: shift.memberId ?? undefined,
  reason,
  answers: [],
  approvalState: { status },
});

export function requestReplacement(shift: Shift, reason: string, viewer: Viewer): void {
  shift.request = requestBy(shift, reason, ApprovalStatus.NEEDS_APPROVAL);
  decideSoon(shift, viewer, (manager) => startReplacement(shift, {}, manager));
}

/** Looks for somebody who takes over, unless somebody is already found. */
export function startReplacement(
  shift: Shift,
  { reason = shift.request?.reason, withMemberId, settings, premiums }: Replacement,
  viewer: Viewer,
): void {
  if (withMemberId && withMemberId === shift.memberId)
    throw new Refusal(400, {
      en: 'This employee already has the shift.',
      fr: 'Cet employé a déjà ce quart.',
      es: 'Este empleado ya tiene el turno.',
    });
  shift.request = requestBy(shift, reason, ApprovalStatus.APPROVED);
  if (settings) {
    const invitationRuleId = settings.invitationRuleId ?? undefined;
    shift.settings = { ...shift.settings, ...settings, invitationRuleId };
  }
  if (premiums) shift.premiums = keepSetAmounts(premiums, shift.premiums);
  if (withMemberId) giveTo(shift, [withMemberId], viewer);
  else if (!shift.isDraft) inviteNext(shift, viewer);
}
