import { useState } from 'react';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { NoResults } from '@/ui/display/NoResults';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { MembersByInitial } from '@/ui/selection/MembersByInitial';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useTypedSearch } from '@/ui/useSearched';
import { MemberPickerRow } from './MemberPickerRow';

/** Who is replaced; a press is the choice. */
export function EventManageReplacementMemberScreen({
  route: { params },
}: ScreenProps<EventManageParams, EventManageModalRoute.ReplacementMember>) {
  const close = useCloseScreen();
  const [search, setSearch] = useState('');
  const { members, read } = useMembersSimplified(useTypedSearch(search) || undefined);
  return (
    <Screen>
      <SearchBar value={search} onChangeText={setSearch} />
      <MembersByInitial
        members={members}
        of="fName"
        inCapitals
        read={read}
        search={search}
        renderItem={(member) => (
          <MemberPickerRow
            member={member}
            onPress={() => {
              params.onSelectedMemberChange(member);
              close();
            }}
          />
        )}
        ListEmptyComponent={<NoResults />}
      />
    </Screen>
  );
}
