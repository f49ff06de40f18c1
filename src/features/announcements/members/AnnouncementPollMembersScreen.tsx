import type { ScreenProps } from '@/routes/main';
import type { AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { LongList } from '@/ui/list/LongList';
import { AnnouncementMemberRow } from '@/ui/people/AnnouncementMemberRow';
import { Screen } from '@/ui/Screen';

type Props = ScreenProps<AnnouncementParams, AnnouncementRoute.ListPoll>;

/** Who has chosen one answer of a poll. */
export function AnnouncementPollMembersScreen({ route }: Props) {
  const { members, announcementPollResultMap } = route.params;
  return (
    <Screen>
      <LongList
        data={members}
        keyOf={({ _id }) => _id}
        renderRow={(member) => (
          <AnnouncementMemberRow
            isFirst={member === members[0]}
            member={member}
            answeredAt={announcementPollResultMap[member._id]?.answeredAt}
          />
        )}
      />
    </Screen>
  );
}
