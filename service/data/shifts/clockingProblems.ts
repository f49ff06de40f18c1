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

/** The workplace, where it minds from where people clock. */
function findZone({ locationId }: Shift, { company }: Viewer) {
  const location = company.locations.find(({ _id }) => _id === locationId);
  const [longitude, latitude] = location?.locData.geo?.coordinates ?? [];
  if (!location?.geoLocationEnabled || !latitude || !longitude) return undefined;
  return { latitude, longitude, radius: location.radiusInM ?? 0 };
}

export function isAway(shift: Shift, punch: ClockingDryRunBody, viewer: Viewer): boolean {
  const zone = findZone(shift, viewer);
  const { latitude, longitude, accuracy = 0 } = punch;
  if (!zone || latitude === undefined || longitude === undefined) return false;
  const distance = getDistanceInMFromLatLng(latitude, longitude, zone.latitude, zone.longitude);
  return distance > zone.radius + accuracy;
}

const isUnlocated = (shift: Shift, { latitude }: ClockingDryRunBody, viewer: Viewer) =>
  latitude === undefined && !!findZone(shift, viewer);

/** What a person has to explain before clocking in; without a position, nobody does. */
export function findClockInProblems(shift: Shift, punch: ClockingDryRunBody, viewer: Viewer) {
  const { EARLY, GEO_LOCATION, GEO_LOCATION_REQUIRED, LATE } = ClockInIssueType;
  const problems: ClockingProblem<ClockInIssueType>[] = [];
  if (isUnlocated(shift, punch, viewer)) problems.push({ type: GEO_LOCATION_REQUIRED });
  if (isAway(shift, punch, viewer)) problems.push({ type: GEO_LOCATION });
  if (punch.at > shift.startsAt + TOLERANCE) problems.push({ type: LATE });
  if (punch.at < shift.startsAt - TOLERANCE) problems.push({ type: EARLY });
  return problems;
}

/** What a person has to explain before clocking out. */
export function findClockOutProblems(shift: Shift, punch: ClockingDryRunBody, viewer: Viewer) {
  const { BREAK, EARLY, GEO_LOCATION, GEO_LOCATION_REQUIRED, LATE, UNCOMPLETED_TASKS } =
    ClockOutIssueType;
  const problems: ClockingProblem<ClockOutIssueType>[] = [];
  const { breaks = [] } = readClocking(shift, viewer.now);
  const tasks = (shift.tasks ?? []).filter(({ completed }) => !completed);
  if (isUnlocated(shift, punch, viewer)) problems.push({ type: GEO_LOCATION_REQUIRED });
  if (isAway(shift, punch, viewer)) problems.push({ type: GEO_LOCATION });
  if (shift.settings?.breakPeriodInM && breaks.every(({ isPaying }) => isPaying))
    problems.push({ type: BREAK });
  // Nobody has planned when work without a plan ends.
  if (!shift.fromPunch && punch.at > shift.endsAt + TOLERANCE) problems.push({ type: LATE });
  if (!shift.fromPunch && punch.at < shift.endsAt - TOLERANCE) problems.push({ type: EARLY });
  if (tasks.length)
    problems.push({ type: UNCOMPLETED_TASKS, value: tasks.map(({ taskId }) => ({ taskId })) });
  return problems;
}
