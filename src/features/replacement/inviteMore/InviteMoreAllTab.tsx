import { useState } from 'react';
import { useMembersInfinite } from '@/features/people/directory/useMembersInfinite';
import { useTypedSearch } from '@/ui/useSearched';
import { InviteMoreList, type InviteMoreTabProps } from './InviteMoreList';
import { useInviteMoreAffinities } from './useInviteMoreAffinities';

/** Everybody, with a warning about those who do not fit the shift. */
export function InviteMoreAllTab({ event, ...selection }: InviteMoreTabProps) {
  const [search, setSearch] = useState('');
  const { members, isSearching, read, nextPage } = useMembersInfinite({
    searchQuery: useTypedSearch(search),
  });
  const { affinities, read: fits } = useInviteMoreAffinities(event, search);
  // Rows grow by a warning: nobody presses them before it is clear who gets one.
  const isUnclear = isSearching || fits.isSearching || fits.isLoading;
  return (
    <InviteMoreList
      {...selection}
      search={search}
      onSearch={setSearch}
      members={members}
      read={{ ...read, ...nextPage }}
      isSearching={isUnclear}
      affinities={fits.error ? undefined : affinities}
    />
  );
}
