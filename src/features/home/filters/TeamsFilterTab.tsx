import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useDivisions } from '@/model/organisation/lists/useDivisions';
import { useTeams } from '@/model/organisation/lists/useTeams';
import { useNameOf } from '@/model/organisation/useNameOf';
import { groupTeams, toggleSection } from '@/ui/selection/divisionTeams';
import { SelectableSectionList } from '@/ui/selection/SelectableSectionList';
import { TeamPickerItem } from '@/ui/selection/TeamPickerItem';
import { useFilterContext } from './FilterContext';

/** Teams under their divisions. What belongs to the selected ones is listed first in other tabs. */
export function TeamsFilterTab() {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { state, dispatch } = useFilterContext();
  const [search, setSearch] = useState('');
  const ofTeams = useTeams();
  const ofDivisions = useDivisions();
  const { teams } = ofTeams;
  const { divisions } = ofDivisions;

  const select = (selectedTeamIds: string[]) => {
    const selected = selectedTeamIds.flatMap((id) => teams.find(({ _id }) => _id === id) ?? []);
    dispatch({
      type: 'ASSOCIATION',
      payload: {
        associatedSkillIds: selected.flatMap(({ skillIds }) => skillIds ?? []),
        associatedLocationIds: selected.flatMap(({ locationIds }) => locationIds ?? []),
      },
    });
    dispatch({ type: 'SELECT', payload: { selectedTeamIds } });
  };
  return (
    <SelectableSectionList
      items={ofTeams.data && ofDivisions.data ? teams : undefined}
      read={ofTeams.data ? ofDivisions : ofTeams}
      search={search}
      onSearch={setSearch}
      textOf={nameOf}
      divide={(found) =>
        groupTeams(found, divisions, '', nameOf).map(({ division, data }) => ({
          key: division?._id ?? '',
          title: division
            ? nameOf(division)
            : divisions.length
              ? t('filters:noDivision')
              : undefined,
          data,
        }))
      }
      allLabel={t('filters:allTeams')}
      selectedIds={state.selectedTeamIds}
      onChange={select}
      toggleSection={({ key, data }) =>
        toggleSection(
          { division: divisions.find(({ _id }) => _id === key), data: [...data] },
          state.selectedTeamIds,
          teams,
        )
      }
      renderItem={(team, isSelected, onPress) => (
        <TeamPickerItem team={team} isSelected={isSelected} onPressItem={onPress} />
      )}
    />
  );
}
