import { useState } from 'react';
import { InviteMoreList, type InviteMoreTabProps } from './InviteMoreList';
import { useInviteMoreAffinities } from './useInviteMoreAffinities';

interface Props extends InviteMoreTabProps {
  /** Opens the list of those who do not fit, too. */
  showAll: () => void;
}

/** Those who fit the shift in everything. */
export function InviteMoreAvailableTab({ event, showAll, ...selection }: Props) {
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
      showAll={showAll}
    />
  );
}
