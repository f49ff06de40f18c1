import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { NoResults } from '../display/NoResults';
import { NotLoaded } from '../display/NotLoaded';
import { theme } from '../theme';
import { useSearched } from '../useSearched';
import { toggleId } from './selectedIds';
import { TabBar } from '../layout/TabBar';
import {
  findEntities,
  selectionKeys,
  type TSLEntity,
  type TSLKind,
  tslKinds,
  type TSLSelection,
} from './tslEntities';
import { TSLEntityList } from './TSLEntityList';
import { TSLSearchResults } from './TSLSearchResults';
import { TSLSendToInput } from './TSLSendToInput';
import { type TSLLists, useTSLEntities } from './useTSLEntities';

interface Props extends TSLLists {
  selection: TSLSelection;
  onChangeSelection: (selection: TSLSelection) => void;
  hideTeams?: boolean;
  hideSkills?: boolean;
  hideLocations?: boolean;
  error?: string;
}

const allOf = {
  member: 'tsl.allEmployees',
  team: 'tsl.allTeams',
  skill: 'tsl.allSkills',
  location: 'tsl.allLocations',
} as const;

/** Chooses whom something goes to: members, teams, positions and locations. It fills its parent. */
export function TSLSelector({
  selection,
  onChangeSelection,
  hideTeams = false,
  hideSkills = false,
  hideLocations = false,
  error,
  ...lists
}: Props) {
  const { t } = useTranslation();
  const { entities, missing } = useTSLEntities(lists);
  const [current, setCurrent] = useState<TSLKind>('member');
  const [search, setSearch] = useState('');
  const searched = useSearched(search);
  const found = findEntities(entities, searched);

  const change = (kind: TSLKind, ids: string[]) =>
    onChangeSelection({ ...selection, [selectionKeys[kind]]: ids });
  const toggleFound = ({ kind, _id }: TSLEntity) => {
    change(kind, toggleId(selection[selectionKeys[kind]], _id));
    setSearch('');
  };

  const hidden = { member: false, team: hideTeams, skill: hideSkills, location: hideLocations };
  const tabs = tslKinds
    .filter((kind) => !hidden[kind])
    .map((name) => ({ name, title: t(`tsl.${name}_plural`) }));
  const tab = hidden[current] ? 'member' : current;
  const missingNow = missing[tab];
  // While one is on its way, nobody can tell that nothing is found. What cannot be had says so in its tab.
  const isLoading = Object.values(missing).some((read) => read?.isLoading);

  return (
    <View style={styles.page}>
      <TSLSendToInput
        entities={entities}
        selection={selection}
        onChange={change}
        error={found.length ? undefined : error}
        searchQuery={search}
        onSearchQuery={setSearch}
      />
      {found.length ? (
        <TSLSearchResults
          found={found}
          search={search}
          selection={selection}
          onSelect={toggleFound}
        />
      ) : (
        <>
          {!!searched && !isLoading && !missingNow && <NoResults />}
          <TabBar tabs={tabs} current={tab} onPress={setCurrent} />
          {missingNow ? (
            <NotLoaded {...missingNow} />
          ) : (
            <TSLEntityList
              key={tab}
              entities={entities[tab]}
              selectedIds={selection[selectionKeys[tab]]}
              onChange={(ids) => change(tab, ids)}
              selectAllLabel={t(allOf[tab])}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
});
