import { useState } from 'react';
import type { Member } from '@/model/organisation/Member';
import { NoResults } from '@/ui/display/NoResults';
import { LoadMore } from '@/ui/list/LoadMore';
import { SearchBar } from '@/ui/SearchBar';
import { MembersByInitial } from '@/ui/selection/MembersByInitial';
import { useTypedSearch } from '@/ui/useSearched';
import { MemberListItem } from './MemberListItem';
import { useMembersInfinite } from './useMembersInfinite';

interface Props {
  /** Nobody is asked for behind another tab. */
  isShown: boolean;
  onPress: (member: Member) => void;
}

/** Everybody in the company, by last names. */
export function AllMembersTab({ isShown, onPress }: Props) {
  const [search, setSearch] = useState('');
  const { members, skills, read, nextPage } = useMembersInfinite({
    searchQuery: useTypedSearch(search).toLowerCase(),
    enabled: isShown,
  });
  return (
    <>
      <SearchBar value={search} onChangeText={setSearch} />
      <MembersByInitial
        members={members}
        inCapitals
        read={read}
        search={search}
        renderItem={(member) => <MemberListItem {...{ member, skills, onPress }} />}
        ListEmptyComponent={<NoResults />}
        ListFooterComponent={nextPage && <LoadMore {...nextPage} />}
      />
    </>
  );
}
