import type { ScreenProps } from '@/routes/main';
import type { AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { SeenMembersList } from '@/ui/people/SeenMembersList';
import { Screen } from '@/ui/Screen';

type Props = ScreenProps<AnnouncementParams, AnnouncementRoute.ListMembers>;

/** Who has seen an announcement, and who has not. */
export function AnnouncementMembersScreen({ route }: Props) {
  const { members } = route.params;
  return (
    <Screen>
      <SeenMembersList
        seen={members.filter(({ chatRoomViewedAt }) => chatRoomViewedAt)}
        notSeen={members.filter(({ chatRoomViewedAt }) => !chatRoomViewedAt)}
      />
    </Screen>
  );
}
