import type { Json } from '@/http/Json';
import {
  type DateAvailability,
  DateAvailabilityTypes,
  type DateAvailabilityWithRelations,
} from '@/model/scheduling/availability/DateAvailability';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { found } from '../frame/Refusal';
import { isBakery } from './bakery';
import { atCompany, weekOf } from './calendar';
import { createExceptions, createWeekly } from './createAvailabilities';
import { leaveOf } from './leave';
import { perCompany, separate, type Workplace } from './perCompany';
import type { Viewer } from './Viewer';
import { withIds } from './withIds';

export type Weekly = Json<WeekDayAvailability>;
export type Exception = Json<DateAvailability>;

const { APPROVED } = ApprovalStatus;

export const availabilitiesOf = perCompany(({ world, company }) => {
  const today = atCompany(company, world.now()).startOf('day');
  return separate({
    weekly: isBakery(company) ? createWeekly(today) : [],
    exceptions: isBakery(company) ? createExceptions(today) : [],
    /** After it only managers change anything. */
    deadlineAt: weekOf(company, world.now()).plus({ weeks: 2 }).toMillis(),
  });
});

/** The exceptions, and approved leave, which leaves a trace among them. */
export const exceptionsOf = (place: Workplace): Exception[] => [
  ...availabilitiesOf(place).exceptions,
  ...leaveOf(place)
    .requests.filter(({ approbation }) => approbation === LeaveRequestApprobation.APPROVED)
    .map(({ _id, memberId, from, to, createdAt }) => ({
      _id: `exception-${_id}`,
      memberId,
      fromDate: from,
      toDate: to,
      timeZone: place.company.group.timeZone,
      available: false,
      type: DateAvailabilityTypes.LEAVE_REQUEST,
      parentId: _id,
      createdAt,
      approval: { status: APPROVED },
    })),
];

/** A request about one of them. */
type ById = Workplace & { params: { availabilityId: string }; viewer: Viewer };

export function weeklyIn(call: ById) {
  const weekly = availabilitiesOf(call).weekly.find(
    ({ _id }) => _id === call.params.availabilityId,
  );
  return found(call.viewer.findKnown(weekly?.memberId) && weekly);
}

export function exceptionIn(call: ById) {
  const exception = exceptionsOf(call).find(({ _id }) => _id === call.params.availabilityId);
  return found(call.viewer.findKnown(exception?.memberId) && exception);
}

/** Approved by a manager, or in need of nobody's word; one can be taken for approved. */
export const isInForce = ({ _id, approval }: Weekly | Exception, assumedId?: string) =>
  !approval || approval.status === APPROVED || _id === assumedId;

/** Those of a member that are in force. */
export const approvedOf = (place: Workplace, memberId: string, assumedId?: string): Weekly[] =>
  availabilitiesOf(place).weekly.filter(
    (one) => one.memberId === memberId && isInForce(one, assumedId),
  );

/** Of several the one that was entered last. */
export const findAt = (known: Weekly[], at: number) =>
  known.findLast(({ fromDate, toDate }) => (fromDate ?? 0) <= at && at < (toDate ?? Infinity));

/** The weekly availability for a moment, if one was ever entered: without it the member can always work. */
export const weeklyAt = (place: Workplace, memberId: string, at: number): Weekly | undefined =>
  findAt(approvedOf(place, memberId), at);

/** With the member, and with what the wishes name. */
export function showWeekly(weekly: Weekly, viewer: Viewer): Json<WeekDayAvailabilityWithRelations> {
  const { teams, skills, locations } = viewer.company;
  return {
    ...weekly,
    member: viewer.findKnown(weekly.memberId),
    preferredTeams: withIds(teams, weekly.preferredTeamIds),
    preferredSkills: withIds(skills, weekly.preferredSkillIds),
    preferredLocations: withIds(locations, weekly.preferredLocationIds),
  };
}

export const showException = (
  exception: Exception,
  viewer: Viewer,
): Json<DateAvailabilityWithRelations> => ({
  ...exception,
  member: viewer.findKnown(exception.memberId),
});
