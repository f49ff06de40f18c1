import type { ChatScreenRoute } from '@/routes/messaging';
import { SeenMembersList } from '@/ui/people/SeenMembersList';
import { Screen } from '@/ui/Screen';
import type { ChatScreenProps } from '../ChatNavigation';

/** Who has seen one message. */
export function ChatMembersViewedListScreen({
  route,
}: ChatScreenProps<ChatScreenRoute.MembersViewedList>) {
  const { room, membersViewedByIds } = route.params;
  const { members = [] } = room;
  return (
    <Screen>
      <SeenMembersList
        seen={membersViewedByIds.flatMap((id) => members.find(({ _id }) => _id === id) ?? [])}
        notSeen={members.filter(({ _id }) => !membersViewedByIds.includes(_id))}
      />
    </Screen>
  );
}
