import { deserialize, relationsOf } from '@/http/deserialize';
import type { Json } from '@/http/Json';
import { findById } from '@/model/collections/collections';
import { eventsRelationsMapper } from '../event/eventsRelationsMapper';
import type { EventRelations } from '../event/ScheduleEventWithRelations';
import { readLeaveRequest } from '../leave/LeaveRequestWithRelations';
import { TimesheetByDay, TimesheetByPeriod, TimesheetByWeek } from './TimesheetByPeriod';

const mapValues = <T, R>(record: Record<string, T> | undefined, map: (value: T) => R) =>
  Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [key, map(value)]));

/** The answer with its weeks, days and leave as records, joined with what their ids stand for. */
export function readTimesheet(json: Json<TimesheetByPeriod>): TimesheetByPeriod {
  const timesheet = deserialize(TimesheetByPeriod, json);
  const relations = eventsRelationsMapper.indexRelations(timesheet, { mapClockingRelations: true });
  timesheet.weeks = mapValues(json.weeks, (week) => readWeek(week, relations));
  timesheet.leaveRequests = (json.leaveRequests ?? []).map((leave) =>
    joinLeaveRequest(leave, relations),
  );
  return timesheet;
}

function readWeek(json: Json<TimesheetByWeek>, relations: EventRelations): TimesheetByWeek {
  const week = deserialize(TimesheetByWeek, json);
  week.days = mapValues(json.days, (day) => readDay(day, relations));
  return week;
}

function readDay(json: Json<TimesheetByDay>, relations: EventRelations): TimesheetByDay {
  const day = deserialize(TimesheetByDay, json);
  day.events ??= [];
  for (const event of day.events) event[relationsOf] = relations;
  return day;
}

function joinLeaveRequest(
  json: Parameters<typeof readLeaveRequest>[0],
  { members, teams, skills, locations }: EventRelations,
) {
  const leave = readLeaveRequest(json);
  return Object.assign(leave, {
    createdByMember: findById(members, leave.createdByMemberId),
    assignedManager: findById(members, leave.assignedManagerId),
    member: findById(members, leave.memberId),
    team: findById(teams, leave.teamId),
    skill: findById(skills, leave.skillId),
    location: findById(locations, leave.locationId),
  });
}
