import { useState } from 'react';
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { everybodyQuery } from '@/model/organisation/members/everybodyQuery';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { LoadMore } from '@/ui/list/LoadMore';
import { InviteMemberItem } from '@/ui/people/InviteMemberItem';
import { groupByInitial } from '@/ui/selection/groupByInitial';
import { SelectableSectionList } from '@/ui/selection/SelectableSectionList';
import { useFilterContext } from './FilterContext';
import { useDivideByTeams } from './useDivideByTeams';

/** Both names come first in some search; a code is worn on the badge. */
const textOf = ({ fullName, fName, code = '' }: Member) => `${fullName} ${fName} ${code}`;

export function EmployeesFilterTab() {
  const { t, i18n } = useTranslation();
  const { state, dispatch } = useFilterContext();
  const [search, setSearch] = useState('');
  const divide = useDivideByTeams('member');
  const { memberTypeOptionsMap } = useMemberTypes();
  const { members, canLoadMore, read } = useMembersSimplified();
  const selectedTeams = new Set(state.selectedTeamIds);
  // People look through some, but search among all, and want whole teams: then each letter finds at once.
  const needsAll = canLoadMore && (!!search || selectedTeams.size > 0);
  const everybody = useRead({
    ...everybodyQuery,
    enabled: needsAll,
    ...seldomChanges,
  });
  const hasMore = canLoadMore && !needsAll;
  const more = read.error ? <NotLoaded {...read} /> : <LoadMore {...read} />;
  const isInTeam = ({ teamIds }: Member) => !!teamIds?.some((id) => selectedTeams.has(id));
  return (
    <SelectableSectionList
      // Other teams have others listed first.
      key={state.selectedTeamIds.join()}
      items={needsAll ? everybody.data : members}
      read={needsAll ? everybody : read}
      search={search}
      onSearch={setSearch}
      textOf={textOf}
      divide={(found) =>
        selectedTeams.size ? divide(found, isInTeam, true) : groupByInitial(found, i18n.language)
      }
      allLabel={hasMore ? undefined : t('filters:allEmployees')}
      selectedIds={state.selectedMemberIds}
      onChange={(selectedMemberIds) => dispatch({ type: 'SELECT', payload: { selectedMemberIds } })}
      renderItem={(member, isSelected, onPress) => (
        <InviteMemberItem
          member={member}
          memberType={memberTypeOptionsMap.get(member.typeId ?? '')?.label}
          isSelected={isSelected}
          onPressItem={onPress}
        />
      )}
      footer={hasMore ? more : undefined}
    />
  );
}
