import type { Member } from '@/model/organisation/Member';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type {
  EventAnswerWithRelations,
  ScheduleEventWithRelations,
} from '@/model/scheduling/event/ScheduleEventWithRelations';

type Offer = { answer: EventAnswerWithRelations; event: ScheduleEventWithRelations };
export type MemberOffers = { member: Member; offers: Offer[] };

function findAnswers(event: ScheduleEventWithRelations): EventAnswerWithRelations[] {
  if (event.hasReplacementRequest) return [];
  const current = event.requestWithRelations?.answersWithRelations ?? [];
  return current.length
    ? current
    : (event.initialRequestInfoWithRelations?.answersWithRelations ?? []);
}

/** The shifts that colleagues offer in exchange for one, or have offered, by colleague. */
export function groupSwapOffers(event: ScheduleEventWithRelations) {
  const isSwap = event.hasSwapRequest || event.initialRequestInfo?.type === EventRequestType.Swap;
  const answers = isSwap ? findAnswers(event) : [];
  const groups = new Map<string, MemberOffers>();
  for (const answer of answers) {
    const offered = event.linkedEvents?.find(({ _id }) => _id === answer.eventId);
    const { member } = answer;
    if (!offered || !member) continue;
    const group = groups.get(member._id) ?? { member, offers: [] };
    group.offers.push({ answer, event: offered });
    groups.set(member._id, group);
  }
  return { answers, groups: [...groups.values()] };
}
