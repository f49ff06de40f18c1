import { ClockInIssueType } from '@/model/scheduling/clocking/ClockingProblem';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { clockingService } from '../clockingService';
import { geolocationService } from '../geolocationService';
import { type DryRun, type Explanations, idOfIssue, listIssues, toCorrections } from './issues';
import type { PunchPlace } from './punchPlace';

export type PunchKind = 'in' | 'out';

type Punch = {
  kind: PunchKind;
  eventId: string;
  at: number;
  place: PunchPlace;
  /** Absent until the person was asked to explain something. */
  explanations?: Explanations;
};

export type PunchResult =
  | { state: 'punched' }
  /** The service wants to know where the person is. */
  | { state: 'unlocated'; place: PunchPlace }
  | { state: 'unexplained'; dryRun: DryRun; place: PunchPlace };

/** Whether the service has the punch, also when it could not say so. */
export async function isPunched({ kind, eventId }: Pick<Punch, 'kind' | 'eventId'>) {
  const { events } = await eventsService.get(eventId);
  // 0 stands for a punch that has not happened.
  return !!events[0]?.clocking?.[kind]?.at;
}

/** Sends the punch with what was explained. */
export async function sendExplained(
  { kind, eventId, at, place, explanations }: Punch,
  dryRun: DryRun,
): Promise<PunchResult> {
  const corrections = explanations && toCorrections(listIssues(dryRun), explanations);
  if (kind === 'out') await clockingService.clockOut(at, eventId, corrections, place);
  else {
    const ofShift = corrections && (corrections[0]?.corrections ?? []);
    await clockingService.clockIn(eventId, at, ofShift, place);
  }
  return { state: 'punched' };
}

/** Asks the service about the punch, and sends it if nothing is left to explain. */
export async function sendPunch(punch: Punch): Promise<PunchResult> {
  const { kind, eventId, at, place, explanations = {} } = punch;
  const ask = kind === 'in' ? clockingService.dryRunClockIn : clockingService.dryRunClockOut;
  const dryRun: DryRun = await ask(eventId, at, place);
  const issues = listIssues(dryRun);
  const isUnlocated = issues.some(({ type }) => type === ClockInIssueType.GEO_LOCATION_REQUIRED);
  // Where the workplace did not seem to mind, nobody has looked for the position yet.
  if (isUnlocated && !place)
    return sendPunch({ ...punch, place: await geolocationService.getLocation() });
  if (isUnlocated) return { state: 'unlocated', place };
  if (issues.some((issue) => !(idOfIssue(issue) in explanations)))
    return { state: 'unexplained', dryRun, place };
  return sendExplained(punch, dryRun);
}
