import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useDivisions } from '@/model/organisation/lists/useDivisions';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Division, Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import { DivisionSectionHeader } from './DivisionSectionHeader';
import { SelectAllRow } from './SelectAllRow';
import { TeamPickerItem } from './TeamPickerItem';
import { LoadingOverlay } from '../display/LoadingOverlay';
import { NoResults } from '../display/NoResults';
import { NotLoaded } from '../display/NotLoaded';
import { BottomSheet } from '../overlay/BottomSheet';
import { SheetSectionList } from '../overlay/sheetLists';
import { SearchBar } from '../SearchBar';
import { useSearched } from '../useSearched';
import { groupTeams, toggleSection } from './divisionTeams';
import { PickerActions } from './PickerActions';
import { statusOf, statusOfItems, toggleId } from './selectedIds';

interface Picker {
  initialSelectedTeamIds: readonly string[];
  valueChanged: (teams: Team[]) => void;
  onDismiss: () => void;
}

/** Offers the company's teams under their divisions. */
export function DivisionTeamPickerBottomSheet({
  visible,
  ...picker
}: Picker & { visible: boolean }) {
  const { t } = useTranslation();
  const { teams, isLoadingTeams, ...teamsRead } = useTeams();
  const { divisions, isLoadingDivisions } = useDivisions();
  if (isLoadingTeams || isLoadingDivisions) return visible ? <LoadingOverlay /> : null;
  return (
    <BottomSheet visible={visible} title={t('tsl.team')} onDismiss={picker.onDismiss} hasList>
      {teamsRead.data ? (
        <Teams {...picker} teams={teams} divisions={divisions} />
      ) : (
        <NotLoaded {...teamsRead} />
      )}
    </BottomSheet>
  );
}

function Teams({
  initialSelectedTeamIds,
  valueChanged,
  onDismiss,
  teams,
  divisions,
}: Picker & { teams: Team[]; divisions: Division[] }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const [selectedIds, setSelectedIds] = useState([...initialSelectedTeamIds]);
  const [search, setSearch] = useState('');
  const searched = useSearched(search);
  const sections = groupTeams(teams, divisions, searched, nameOf);
  // A team may have been deleted since it was chosen.
  const selected = selectedIds.flatMap((id) => teams.find(({ _id }) => _id === id) ?? []);

  return (
    <>
      <SearchBar value={search} onChangeText={setSearch} />
      <SheetSectionList
        // What is found is read from the top.
        key={searched}
        style={styles.list}
        sections={sections}
        keyExtractor={({ _id }) => _id}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ListEmptyComponent={NoResults}
        ListHeaderComponent={
          search ? null : (
            <SelectAllRow
              label={t('filters:allTeams')}
              selectionStatus={statusOf(selected.length, teams.length)}
              onSelectAll={() => setSelectedIds(selected.length ? [] : teams.map(({ _id }) => _id))}
            />
          )
        }
        renderSectionHeader={({ section }) =>
          divisions.length ? (
            <DivisionSectionHeader
              selectionStatus={statusOfItems(section.data, selectedIds)}
              onPress={() => setSelectedIds(toggleSection(section, selectedIds, teams))}
            >
              {section.division ? nameOf(section.division) : t('filters:noDivision')}
            </DivisionSectionHeader>
          ) : null
        }
        renderItem={({ item }) => (
          <TeamPickerItem
            team={item}
            iconVsible={false}
            isSelected={selectedIds.includes(item._id)}
            onPressItem={({ _id }) => setSelectedIds(toggleId(selectedIds, _id))}
          />
        )}
      />
      <PickerActions
        onCancel={onDismiss}
        onSelect={() => {
          valueChanged(selected);
          onDismiss();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { maxHeight: 350, flexGrow: 0, flexShrink: 1 } });
