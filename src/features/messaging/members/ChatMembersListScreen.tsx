import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { makeSearchable } from '@/model/collections/makeSearchable';
import type { Member } from '@/model/organisation/Member';
import { sortByText } from '@/model/collections/sortByText';
import type { ChatScreenRoute } from '@/routes/messaging';
import { NoResults } from '@/ui/display/NoResults';
import { LongList } from '@/ui/list/LongList';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { ChatScreenProps } from '../ChatNavigation';

/** The people of a room. */
export function ChatMembersListScreen({ route }: ChatScreenProps<ChatScreenRoute.MembersList>) {
  const { language } = useTranslation().i18n;
  const [search, setSearch] = useState('');
  const { members = [] } = route.params.room;
  const searched = makeSearchable(search);
  const found = sortByText(members, ({ fName }) => fName, language).filter(({ fullName }) =>
    makeSearchable(fullName).includes(searched),
  );
  return (
    <Screen>
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={found}
        search={search}
        keyOf={({ _id }) => _id}
        renderRow={(member) => <ChatMemberRow member={member} isFirst={member === found[0]} />}
        empty={<NoResults />}
      />
    </Screen>
  );
}

const ChatMemberRow = ({ isFirst, member }: { isFirst: boolean; member: Member }) => (
  <View style={[styles.row, !isFirst && styles.divided]}>
    <MemberAvatar member={member} size={40} />
    <Text weight="medium" style={styles.name}>
      {member.fullName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.colors.white,
  },
  divided: { borderTopWidth: 1, borderColor: theme.colors.grey[200] },
  name: { flex: 1 },
});
