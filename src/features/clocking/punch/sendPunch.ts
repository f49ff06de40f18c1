import { ClockInIssueType } from '@/model/scheduling/clocking/ClockingProblem';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { clockingService } from '../clockingService';
import { type DryRun, type Explanations, idOfIssue, listIssues, toCorrections } from './issues';
import type { PunchPlace } from './punchPlace';

export type PunchKind = 'in' | 'out';

export type Punch = {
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
  const clocking = events[0]?.clocking;
  return kind === 'in' ? !!clocking?.hasInAt : !!clocking?.hasOutAt;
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
  if (isUnlocated) return { state: 'unlocated', place };
  if (issues.some((issue) => !(idOfIssue(issue) in explanations)))
    return { state: 'unexplained', dryRun, place };
  return sendExplained(punch, dryRun);
}
