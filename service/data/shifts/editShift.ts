import { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { getTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { MINUTE } from '../../frame/durations';
import type { Viewer } from '../Viewer';
import type { Shift } from './Shift';
import { giveTo, openUp } from './staffShift';

type Changes = Omit<Json<UpdateEventRequest>, keyof RecurrenceRequest>;

/** Changes what is named. The times of a series move as those of the shift that was changed, `before`. */
export function editShift(shift: Shift, changes: Changes, before: Shift, viewer: Viewer): void {
  const { startsAt = before.startsAt, endsAt = before.endsAt } = changes;
  const { memberIds, openShiftCount, marketSettings, settings, tasks, ...fields } = changes;
  const { excludedMemberIds, extraMemberIds, standbyExpireInM, ...plain } = fields;

  Object.assign(shift, plain, {
    startsAt: moveTime(shift.startsAt, before.startsAt, startsAt, shift.timeZone),
    endsAt: moveTime(shift.endsAt, before.endsAt, endsAt, shift.timeZone),
    settings: { ...shift.settings, ...settings },
  });
  if (plain.note !== undefined) shift.noteMemberId = viewer.id;
  if (plain.internalNote !== undefined) shift.internalNoteMemberId = viewer.id;
  if (standbyExpireInM !== undefined) {
    const standbyExpiresAt = viewer.now + standbyExpireInM * MINUTE;
    Object.assign(shift, { standbyExpireInM, standbyExpiresAt });
  }
  if (tasks)
    shift.tasks = tasks.map(({ taskId, completed, durationInM, note }) => ({
      taskId,
      completed,
      durationInM,
      note,
    }));
  if (marketSettings !== undefined)
    shift.marketRequest =
      marketSettings && shift.marketRequest
        ? { ...shift.marketRequest, ...marketSettings }
        : undefined;

  if (memberIds === null) openUp(shift, viewer);
  else if (memberIds && memberIds.join() !== shift.memberId) giveTo(shift, memberIds, viewer);
  if (shift.request) {
    const { request } = shift;
    shift.request = {
      ...request,
      ...defined({ openShiftCount, excludedMemberIds, extraMemberIds }),
    };
  }
}

const defined = <T extends object>(fields: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== undefined),
  ) as Partial<T>;

/** Moves a moment by as many days as another one moved, and to the same time of day. */
function moveTime(ms: number, before: number, after: number, zone: string | undefined): number {
  const read = (instant: number) => DateTime.fromMillis(instant, { zone });
  if (before === after) return ms;
  const days = read(after).startOf('day').diff(read(before).startOf('day'), 'days').days;
  return setTimeOfDay(
    read(ms).plus({ days: Math.round(days) }),
    getTimeOfDay(read(after)),
  ).toMillis();
}
