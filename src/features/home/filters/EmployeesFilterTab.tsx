import { useState } from 'react';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import { Button } from '@/ui/Button';
import { InviteMemberItem } from '@/ui/people/InviteMemberItem';
import { SelectableSectionList } from '@/ui/selection/SelectableSectionList';
import { useFilterContext } from './FilterContext';
import { groupByInitial } from './groupByInitial';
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
  // People look through some, but search among all: once those are here, each letter finds at once.
  const isSearchingAll = !!search && canLoadMore;
  const everybody = useRead({
    queryKey: ['all-members-simplified'],
    queryFn: memberService._getSimplified,
    enabled: isSearchingAll,
  });

  const selectedTeams = new Set(state.selectedTeamIds);
  const isInTeam = ({ teamIds }: Member) => !!teamIds?.some((id) => selectedTeams.has(id));
  return (
    <SelectableSectionList
      items={isSearchingAll ? everybody.data : members}
      read={isSearchingAll ? everybody : read}
      search={search}
      onSearch={setSearch}
      textOf={textOf}
      divide={(found) =>
        selectedTeams.size ? divide(found, isInTeam, true) : groupByInitial(found, i18n.language)
      }
      allLabel={canLoadMore ? undefined : t('filters:allEmployees')}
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
      footer={
        canLoadMore && !search ? (
          <Button
            variant="text"
            color="primary"
            loading={read.isLoadingMore}
            onPress={read.loadMore}
          >
            {t('loadMore')}
          </Button>
        ) : undefined
      }
    />
  );
}
