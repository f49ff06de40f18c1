import { groupBy } from '@/model/collections/collections';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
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

/** By the phases in which a company invites its people; what stands in none has an empty header. */
export function groupByPhase(
  entries: readonly AnswersListEntry[],
  { settings }: ScheduleEventWithRelations,
  getLocalizedValue: (names: LocalizedNames) => string,
  others: string,
) {
  const outside = settings?.phaseMode === InvitationPhaseMode.CUSTOM ? others : '';
  const phases = groupBy(entries, (entry) => {
    if (entry instanceof Member) return '';
    const names = entry.workflowData?.groupingNames;
    return names ? getLocalizedValue(names) : outside;
  });
  return [...phases].map(([header, data]) => ({ header, data }));
}

/** Until a manager has agreed to the request, nobody has heard of it. */
export const countInvited = ({ request }: ScheduleEvent, count: number): number =>
  request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL ? 0 : count;
