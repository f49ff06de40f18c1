import { useState } from 'react';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import { useTypedSearch } from '@/ui/useSearched';
import { InviteMoreList, type InviteMoreTabProps } from './InviteMoreList';
import { useInviteMoreAffinities } from './useInviteMoreAffinities';

/** Everybody, with a warning about those who do not fit the shift. */
export function InviteMoreAllTab({ event, ...selection }: InviteMoreTabProps) {
  const [search, setSearch] = useState('');
  const { members, read } = useMembersSimplified(useTypedSearch(search));
  const { affinities, read: fits } = useInviteMoreAffinities(event, search);
  // Rows grow by a warning: nobody presses them before it is clear who gets one.
  const isSearching = read.isSearching || fits.isSearching || fits.isLoading;
  return (
    <InviteMoreList
      {...selection}
      search={search}
      onSearch={setSearch}
      members={members}
      read={read}
      isSearching={isSearching}
      affinities={fits.error ? undefined : affinities}
    />
  );
}
