import type { ChatRecipients } from '@/model/scheduling/chat/endpoints';
import type { Company } from './companies';

export type Audience = Partial<ChatRecipients>;

/** Whom a room is for: those chosen by name, by team, by position or by location. */
export function participantsOf(
  { memberIds = [], teamIds = [], skillIds = [], locationIds = [] }: Audience,
  { members }: Company,
) {
  const shares = (wanted: string[], own: string[] = []) => wanted.some((id) => own.includes(id));
  return members.filter(
    (member) =>
      memberIds.includes(member._id) ||
      shares(teamIds, member.teamIds) ||
      shares(skillIds, member.skillIds) ||
      shares(locationIds, member.locationIds),
  );
}
