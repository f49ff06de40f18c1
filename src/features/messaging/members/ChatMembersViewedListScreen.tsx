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
  const viewerIds = new Set(membersViewedByIds);
  return (
    <Screen>
      <SeenMembersList
        seen={members.filter(({ _id }) => viewerIds.has(_id))}
        notSeen={members.filter(({ _id }) => !viewerIds.has(_id))}
      />
    </Screen>
  );
}
