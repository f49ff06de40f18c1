import { getDistanceInMFromLatLng } from '@/model/organisation/getDistanceInMFromLatLng';
import {
  type ClockingProblem,
  ClockInIssueType,
  ClockOutIssueType,
} from '@/model/scheduling/clocking/ClockingProblem';
import type { ClockingDryRunBody } from '@/model/scheduling/clocking/endpoints';
import type { Viewer } from '../Viewer';
import { TOLERANCE } from './punches';
import { readClocking } from './readClocking';
import type { Shift } from './Shift';

/** Whether the punch comes from elsewhere than the workplace, which may not mind. */
function isAway(
  { locationId }: Shift,
  { latitude, longitude }: ClockingDryRunBody,
  { company }: Viewer,
): boolean {
  const location = company.locations.find(({ _id }) => _id === locationId);
  const [east, north] = location?.locData.geo?.coordinates ?? [];
  if (!location?.geoLocationEnabled || !east || !north) return false;
  if (latitude === undefined || longitude === undefined) return true;
  const distance = getDistanceInMFromLatLng(latitude, longitude, north, east);
  return distance > (location.radiusInM ?? 0);
}

/** What a person has to explain before clocking in. */
export function findClockInProblems(shift: Shift, punch: ClockingDryRunBody, viewer: Viewer) {
  const { EARLY, GEO_LOCATION, LATE } = ClockInIssueType;
  const problems: ClockingProblem<ClockInIssueType>[] = [];
  if (isAway(shift, punch, viewer)) problems.push({ type: GEO_LOCATION });
  if (punch.at > shift.startsAt + TOLERANCE) problems.push({ type: LATE });
  if (punch.at < shift.startsAt - TOLERANCE) problems.push({ type: EARLY });
  return problems;
}

/** What a person has to explain before clocking out. */
export function findClockOutProblems(shift: Shift, punch: ClockingDryRunBody, viewer: Viewer) {
  const { BREAK, EARLY, GEO_LOCATION, LATE, UNCOMPLETED_TASKS } = ClockOutIssueType;
  const problems: ClockingProblem<ClockOutIssueType>[] = [];
  const { breaks = [] } = readClocking(shift, viewer.now);
  const tasks = (shift.tasks ?? []).filter(({ completed }) => !completed);
  if (isAway(shift, punch, viewer)) problems.push({ type: GEO_LOCATION });
  if (shift.settings?.breakPeriodInM && breaks.every(({ isPaying }) => isPaying))
    problems.push({ type: BREAK });
  if (punch.at > shift.endsAt + TOLERANCE) problems.push({ type: LATE });
  if (punch.at < shift.endsAt - TOLERANCE) problems.push({ type: EARLY });
  if (tasks.length)
    problems.push({ type: UNCOMPLETED_TASKS, value: tasks.map(({ taskId }) => ({ taskId })) });
  return problems;
}
