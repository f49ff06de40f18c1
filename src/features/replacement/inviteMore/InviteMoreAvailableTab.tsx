import { useState } from 'react';
import { InviteMoreList, type InviteMoreTabProps } from './InviteMoreList';
import { useInviteMoreAffinities } from './useInviteMoreAffinities';

/** Those who fit the shift in everything. */
export function InviteMoreAvailableTab({ event, ...selection }: InviteMoreTabProps) {
  const [search, setSearch] = useState('');
  const { affinities, read } = useInviteMoreAffinities(event, search);
  return (
    <InviteMoreList
      {...selection}
      search={search}
      onSearch={setSearch}
      members={affinities?.filter(({ fitsAll }) => fitsAll).map(({ member }) => member)}
      read={read}
      isSearching={read.isSearching}
    />
  );
}
