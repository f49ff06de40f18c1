import { DateTime } from 'luxon';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { getTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { MINUTE } from '../../frame/durations';
import { keepSetAmounts } from '../pay';
import type { Viewer } from '../Viewer';
import type { Changes } from './findChanges';
import type { Shift } from './Shift';
import { publishToMarket } from './publishToMarket';
import { giveTo, openUp } from './staffShift';

/** Changes what is named. The times of a series move as those of the shift that was changed, `before`. */
export function editShift(shift: Shift, changes: Changes, before: Shift, viewer: Viewer): void {
  const { memberIds, openShiftCount, excludedMemberIds, extraMemberIds, ...others } = changes;
  const { marketSettings, settings, tasks, premiums, standbyExpireInM, rrule, ...fields } = others;
  const { startsAt = before.startsAt, endsAt = before.endsAt, note, internalNote } = fields;
  const wasDraft = shift.isDraft;

  Object.assign(shift, fields, {
    startsAt: moveTime(shift.startsAt, before.startsAt, startsAt, shift.timeZone),
    endsAt: moveTime(shift.endsAt, before.endsAt, endsAt, shift.timeZone),
    settings: {
      ...shift.settings,
      // The breaks come whole: one without a start may be at any time.
      ...(settings && { breakPeriodStartInM: undefined }),
      ...readSettings(settings),
    },
  });
  if (rrule) shift.rrule = rrule;
  else if (rrule === null) Object.assign(shift, { rrule: undefined, code: undefined });
  if (note !== undefined && note !== before.note) shift.noteMemberId = viewer.id;
  if (internalNote !== undefined && internalNote !== before.internalNote)
    shift.internalNoteMemberId = viewer.id;
  if (standbyExpireInM !== undefined && standbyExpireInM !== before.standbyExpireInM) {
    const standbyExpiresAt = viewer.now + standbyExpireInM * MINUTE;
    Object.assign(shift, { standbyExpireInM, standbyExpiresAt });
  }
  if (premiums) shift.premiums = keepSetAmounts(premiums, shift.premiums);
  if (tasks) shift.tasks = readTasks(tasks, shift.tasks);
  const isTurned = shift.isDraft !== wasDraft;
  if (marketSettings === null) shift.marketRequest = undefined;
  else if (shift.marketRequest && !isTurned) Object.assign(shift.marketRequest, marketSettings);
  else if (shift.marketRequest || marketSettings) publishToMarket(shift, viewer, marketSettings);

  if (shift.request?.type === EventRequestType.OpenShift) {
    // The body counts those who are still to be found.
    if (openShiftCount !== undefined)
      shift.request.openShiftCount = openShiftCount + (memberIds?.length ?? 0);
    if (excludedMemberIds) shift.request.excludedMemberIds = excludedMemberIds;
    if (extraMemberIds) shift.request.extraMemberIds = extraMemberIds;
  }
  if (memberIds === null && shift.memberId) openUp(shift, viewer);
  else if (memberIds && memberIds.join() !== shift.memberId) giveTo(shift, memberIds, viewer);
}

/** The app's own name for the rating differs from the shift's. */
export const readSettings = ({
  minimumRating: subsMinRating,
  ...settings
}: Partial<NonNullable<Changes['settings']>> = {}) => ({
  ...settings,
  ...(subsMinRating !== undefined && { subsMinRating }),
});

/** How far each task is remains known. */
export const readTasks = (tasks: NonNullable<Changes['tasks']>, former: Shift['tasks'] = []) =>
  tasks.map(
    ({ _id }) => former.find(({ taskId }) => taskId === _id) ?? { taskId: _id, completed: false },
  );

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
