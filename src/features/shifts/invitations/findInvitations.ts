import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Member } from '@/model/organisation/Member';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type {
  EventAnswerWithRelations,
  ScheduleEventWithRelations,
} from '@/model/scheduling/event/ScheduleEventWithRelations';
import { InvitationPhaseMode } from '@/model/scheduling/invitation/InvitationRule';

/** Somebody who was invited, or will be. */
export type AnswersListEntry = EventAnswerWithRelations | Member;

/** The invitations to a shift; once it is taken, those that have led to it. */
export function findInvitations({
  request,
  requestWithRelations,
  initialRequestInfoWithRelations: first,
}: ScheduleEventWithRelations): EventAnswerWithRelations[] {
  if (request?.answers) return requestWithRelations?.answersWithRelations ?? [];
  const answers = first?.answersWithRelations ?? [];
  if (first?.type !== EventRequestType.Swap) return answers;
  // Who has offered several shifts is named once.
  return [...new Map(answers.map((answer) => [answer.memberId, answer])).values()];
}

/** The items by what they have in common, in the order in which that first occurs. */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return [...groups].map(([header, data]) => ({ header, data }));
}

/** By the phases in which a company invites its people; what stands in none has an empty header. */
export const groupByPhase = (
  entries: readonly AnswersListEntry[],
  { settings }: ScheduleEventWithRelations,
  getLocalizedValue: (names: Record<string, string>) => string,
  others: string,
) =>
  groupBy(entries, (entry) => {
    if (entry instanceof Member) return '';
    const names = entry.workflowData?.groupingNames;
    if (names) return getLocalizedValue(names);
    return settings?.phaseMode === InvitationPhaseMode.CUSTOM ? others : '';
  });

/** Until a manager has agreed to the request, nobody has heard of it. */
export const countInvited = ({ request }: ScheduleEvent, count: number): number =>
  request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL ? 0 : count;
