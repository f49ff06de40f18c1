import type {
  DashboardData,
  DashboardEmployeeData,
  PastDashboardData,
} from '@/model/scheduling/dashboard/DashboardData';
import type { Json } from '@/http/Json';
import { NotificationIcon, NotificationLevel } from '@/model/organisation/NotificationLevel';
import { CandidateRecruitmentCoreStep } from '@/model/scheduling/candidate/Candidate';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { EventText } from '@/model/scheduling/event/EventText';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { DAY } from '../frame/durations';
import { availabilitiesOf } from './availabilities';
import { candidatesOf } from './candidates';
import { isUnread, roomsFor, showRoom } from './conversations';
import { isAskedFor } from './isAskedFor';
import { leaveOf } from './leave';
import { findClockingIssue } from './shifts/readClocking';
import { answerOf } from './shifts/rights';
import { selectShifts } from './shifts/selectShifts';
import type { Shift } from './shifts/Shift';
import { countsAs } from './shifts/stats';
import { workingHoursIn } from './shifts/workingHours';
import type { Viewer } from './Viewer';

const { HIGH, LOW, MEDIUM, SPECIAL } = NotificationLevel;
const WEEK = 7 * DAY;

type Asked = { fromDate: number; toDate: number } & FilterPayload;

/** Counts what the lists behind the counters list. */
function createCounter(viewer: Viewer, asked: Asked) {
  const shifts = selectShifts(viewer, asked, asked);
  return (stats: EventStats, isMeant: (shift: Shift) => boolean = ({ isDraft }) => !isDraft) =>
    shifts.filter((shift) => isMeant(shift) && countsAs(stats, shift, viewer)).length;
}

const isDraft = (shift: Shift) => shift.isDraft;

const withLevel = <Name extends string>(name: Name, count: number, level: NotificationLevel) =>
  ({ [name]: count, [`${name}NL`]: count ? level : 0 }) as Record<Name | `${Name}NL`, number>;

function announcementsFor(viewer: Viewer, origin: string) {
  const announcements = roomsFor(viewer, true);
  const [latest] = announcements;
  return {
    announcements: announcements.length,
    newAnnouncements: announcements.filter((room) => isUnread(room, viewer.id)).length,
    announcement: latest && showRoom(latest, viewer, origin),
  };
}

const countPendingLeave = (viewer: Viewer, isMeant: (memberId: string) => boolean) =>
  leaveOf(viewer).requests.filter(
    ({ approbation, memberId }) =>
      approbation === LeaveRequestApprobation.PENDING && isMeant(memberId),
  ).length;

export function countForManager(viewer: Viewer, asked: Asked, origin: string) {
  const count = createCounter(viewer, asked);
  const { weekly, exceptions } = availabilitiesOf(viewer);
  const isMeant = (memberId: string, filters: FilterPayload = asked) => {
    const member = viewer.findKnown(memberId);
    return !!member && isAskedFor(member, filters);
  };
  const waiting = [...weekly, ...exceptions].filter(
    ({ approval, memberId }) =>
      approval?.status === ApprovalStatus.NEEDS_APPROVAL &&
      // Whoever decides sees everybody's.
      isMeant(memberId, { ...asked, forMemberIds: [] }),
  );
  const [requests, swaps] = [EventStats.ReplacementAndSwapRequests, EventStats.SwapRequests];
  return {
    ...announcementsFor(viewer, origin),
    ...withLevel('unfilledShifts', count(EventStats.UnfilledShifts), HIGH),
    ...withLevel('replacementRequests', count(requests) - count(swaps), MEDIUM),
    ...withLevel('swapRequests', count(swaps), MEDIUM),
    ...withLevel(
      'replacementRequestsToApprove',
      count(EventStats.ReplacementRequestsToApprove),
      HIGH,
    ),
    ...withLevel('swapRequestsToApprove', count(EventStats.SwapRequestsToApprove), HIGH),
    ...withLevel('eventAssignmentsToApprove', count(EventStats.EventAssignmentsToApprove), SPECIAL),
    ...withLevel(
      'marketEventAssignmentsToApprove',
      count(EventStats.MarketEventAssignmentsToApprove),
      SPECIAL,
    ),
    ...withLevel('vacationRequests', countPendingLeave(viewer, isMeant), MEDIUM),
    ...withLevel('availabilityRequests', waiting.length, MEDIUM),
    ...withLevel('eventsRecExpireSoon', count(EventStats.ExpiringSoon), LOW),
    ...withLevel('shiftsToApprove', count(EventStats.ShiftsToApprove), MEDIUM),
    ...withLevel('standbyShifts', count(EventStats.StandbyShifts), MEDIUM),
    shiftsWithMissingQualifications: count(EventStats.MissingQualification),
    draftUnfilledShifts: count(EventStats.UnfilledShifts, isDraft),
    draftReplacementRequests: count(requests, isDraft) - count(swaps, isDraft),
    draftSwapRequests: count(swaps, isDraft),
    draftEventsRecExpireSoon: count(EventStats.ExpiringSoon, isDraft),
    draftStandbyShifts: count(EventStats.StandbyShifts, isDraft),
    draftMissingQualifications: count(EventStats.MissingQualification, isDraft),
    newCandidates: candidatesOf(viewer).filter(
      ({ recruitmentStep }) => recruitmentStep.coreStep === CandidateRecruitmentCoreStep.NEW,
    ).length,
  } satisfies Json<DashboardData>;
}

export function countForEmployee(viewer: Viewer, asked: Asked, origin: string) {
  const count = createCounter(viewer, asked);
  const isNew = (shift: Shift) => answerOf(shift, viewer.id)?.status === EventAnswerStatus.Waiting;
  const swapRequests = count(
    EventStats.UserRequests,
    ({ request }) => request?.type === EventRequestType.Swap,
  );
  return {
    ...announcementsFor(viewer, origin),
    openShiftInvitations: count(EventStats.UserOpenShiftInvitations),
    newOpenShiftInvitations: count(EventStats.UserOpenShiftInvitations, isNew),
    replacementInvitations: count(EventStats.UserReplacementInvitations),
    newReplacementInvitations: count(EventStats.UserReplacementInvitations, isNew),
    swapInvitations: count(EventStats.UserSwapInvitations),
    newSwapInvitations: count(EventStats.UserSwapInvitations, isNew),
    replacementRequests: count(EventStats.UserRequests) - swapRequests,
    swapRequests,
    swapRequestsNL: swapRequests ? SPECIAL : 0,
    swapRequestsIcon: swapRequests ? NotificationIcon.HAND : NotificationIcon.NONE,
    vacationRequests: countPendingLeave(viewer, (memberId) => memberId === viewer.id),
    thisWeekWorkingHours: workingHoursIn(viewer, viewer.id, viewer.now),
    nextWeekWorkingHours: workingHoursIn(viewer, viewer.id, viewer.now + WEEK),
  } satisfies Json<DashboardEmployeeData>;
}

export function countPast(viewer: Viewer, asked: Asked) {
  const count = createCounter(viewer, asked);
  const isAbsent = (shift: Shift) => findClockingIssue(shift, viewer.now) === EventText.ABSENT;
  const absent = count(EventStats.ClockingIssuesV2, isAbsent);
  return {
    incompleteTaskShifts: count(EventStats.UncompletedTasks),
    ...withLevel('irregularClockingShifts', count(EventStats.ClockingIssuesV2) - absent, HIGH),
    ...withLevel('absentShifts', absent, MEDIUM),
  } satisfies PastDashboardData;
}
