import type {
  ClockingCorrection,
  ClockingIssuesCorrection,
  ClockingProblem,
  ClockInIssueType,
  ClockOutIssueType,
} from '@/model/scheduling/clocking/ClockingProblem';
import {
  ClockInResponse,
  type ClockOutResponse,
} from '@/model/scheduling/clocking/ClockingResponse';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** What a dry run says of a punch. */
export type DryRun = ClockInResponse | ClockOutResponse;

/** Something that a person has to explain, and about which shift. */
export type Issue = ClockingProblem<ClockInIssueType | ClockOutIssueType> & {
  event: ScheduleEventWithRelations;
};

/** What people have said about issues, by their ids; nothing for what they have only taken note of. */
export type Explanations = Record<string, ClockingCorrection['value'] | undefined>;

export const idOfIssue = ({
  event,
  type,
}: Pick<Issue, 'type'> & { event: Pick<ScheduleEvent, '_id'> }): string => `${event._id} ${type}`;

/** In the order in which they are asked about. */
export function listIssues(dryRun: DryRun): Issue[] {
  const relations = eventsRelationsMapper.indexRelations(dryRun);
  const results = dryRun instanceof ClockInResponse ? [dryRun] : dryRun.results;
  return results.flatMap(({ event, problems }) => {
    const shift = eventsRelationsMapper.mapEventWithRelations(event, relations);
    return problems.map((problem) => ({ ...problem, event: shift }));
  });
}

/** The explanations as they are sent, by shift. */
export function toCorrections(
  issues: readonly Issue[],
  explanations: Explanations,
): ClockingIssuesCorrection[] {
  const byShift = new Map<string, ClockingCorrection[]>();
  for (const issue of issues) {
    const value = explanations[idOfIssue(issue)];
    if (!value) continue;
    const { _id } = issue.event;
    byShift.set(_id, [...(byShift.get(_id) ?? []), { type: issue.type, value }]);
  }
  return [...byShift].map(([eventId, corrections]) => ({ eventId, corrections }));
}
