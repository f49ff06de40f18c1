import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { isQualified } from '../qualifications';
import type { Viewer } from '../Viewer';
import { findClockingIssue } from './readClocking';
import { answerOf, requestOf } from './rights';
import { isLastOfSeries } from './series';
import type { Shift } from './Shift';

type Rule = (shift: Shift, viewer: Viewer) => boolean;

const { OpenShift, Replacement, Swap } = EventRequestType;

const isUndecided = (state: { status: ApprovalStatus } | undefined) =>
  state?.status === ApprovalStatus.NEEDS_APPROVAL;

const asksFor =
  (...types: EventRequestType[]): Rule =>
  (shift) => {
    const request = requestOf(shift);
    return !!request && types.includes(request.type) && !isUndecided(request.approvalState);
  };
const waitsToAskFor =
  (...types: EventRequestType[]): Rule =>
  ({ request }) =>
    !!request && types.includes(request.type) && isUndecided(request.approvalState);
const offers =
  (...types: EventRequestType[]): Rule =>
  (shift, viewer) =>
    asksFor(...types)(shift, viewer) &&
    shift.memberId !== viewer.id &&
    !!answerOf(shift, viewer.id);

const hasInterested: Rule = (shift, viewer) =>
  asksFor(OpenShift, Replacement)(shift, viewer) &&
  !!shift.request?.answers?.some(({ status }) => status === EventAnswerStatus.Needs_approval);
const hasCandidates: Rule = ({ marketRequest }) =>
  marketRequest?.status === MarketRequestStatus.active && !!marketRequest.applicationIds?.length;
const hasClockingIssue: Rule = (shift, { now }) => !!findClockingIssue(shift, now);
const none: Rule = () => false;

/** Which shifts a counter counts, and its list lists. */
const rules: Record<EventStats, Rule> = {
  [EventStats.AvailabilitiesToApprove]: none,
  [EventStats.LeaveRequestsToApprove]: none,
  [EventStats.UnfilledShifts]: ({ memberId }) => !memberId,
  [EventStats.ReplacementAndSwapRequests]: asksFor(Replacement, Swap),
  [EventStats.SwapRequests]: asksFor(Swap),
  [EventStats.ReplacementAndSwapRequestsToApprove]: waitsToAskFor(Replacement, Swap),
  [EventStats.ReplacementRequestsToApprove]: waitsToAskFor(Replacement),
  [EventStats.SwapRequestsToApprove]: waitsToAskFor(Swap),
  [EventStats.EventAssignmentsToApprove]: hasInterested,
  [EventStats.SubstitutesToApprove]: hasInterested,
  [EventStats.MarketEventAssignmentsToApprove]: hasCandidates,
  [EventStats.SubstitutesAndCandidatesToApprove]: (shift, viewer) =>
    hasInterested(shift, viewer) || hasCandidates(shift, viewer),
  [EventStats.ShiftsToApprove]: ({ approvalState }) => isUndecided(approvalState),
  [EventStats.StandbyShifts]: ({ isStandby }) => isStandby,
  [EventStats.ExpiringSoon]: (shift) => !shift.mayEnd && isLastOfSeries(shift),
  [EventStats.MissingQualification]: ({ memberId, startsAt, qualifications = [] }, viewer) =>
    !!memberId && qualifications.some(({ _id }) => !isQualified(viewer, memberId, _id, startsAt)),
  [EventStats.ClockingIssues]: hasClockingIssue,
  [EventStats.ClockingIssuesV2]: hasClockingIssue,
  [EventStats.UncompletedTasks]: ({ tasks = [], memberId }) =>
    !!memberId && tasks.some(({ completed }) => !completed),

  [EventStats.UserAvailableShifts]: offers(OpenShift, Replacement, Swap),
  [EventStats.UserOpenShiftInvitations]: offers(OpenShift),
  [EventStats.UserReplacementInvitations]: offers(Replacement),
  [EventStats.UserSwapInvitations]: offers(Swap),
  [EventStats.UserReplacementSwapInvitations]: offers(Replacement, Swap),
  [EventStats.UserRequests]: (shift, { id }) =>
    shift.memberId === id && !!requestOf(shift) && shift.request?.type !== OpenShift,
};

/** Whether a shift belongs to a counter and its list, in the eyes of the one who looks at them. */
export const countsAs = (stats: EventStats, shift: Shift, viewer: Viewer): boolean =>
  !shift.isCancelled &&
  (stats.startsWith('user') || viewer.leads(shift.teamId)) &&
  rules[stats](shift, viewer);
