import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type FiltersModalRoute,
  type FiltersParams,
  FiltersTabRoute,
  type OfFilters,
} from '@/routes/home';
import type { ScreenProps } from '@/routes/main';
import { useStoredWorkspace, useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { TabBar } from '@/ui/selection/TabBar';
import { theme } from '@/ui/theme';
import { EmployeesFilterTab } from './EmployeesFilterTab';
import { FilterContextProvider, useFilterContext } from './FilterContext';
import { LocationsFilterTab } from './LocationsFilterTab';
import { SkillsFilterTab } from './SkillsFilterTab';
import { TeamsFilterTab } from './TeamsFilterTab';
import { TypesFilterTab } from './TypesFilterTab';
import { useBrokenFilters } from './useBrokenFilters';

const { Teams, Skills, Locations, Employees, Types } = FiltersTabRoute;

const contents: Record<FiltersTabRoute, ReactElement> = {
  [Teams]: <TeamsFilterTab />,
  [Skills]: <SkillsFilterTab />,
  [Locations]: <LocationsFilterTab />,
  [Employees]: <EmployeesFilterTab />,
  [Types]: <TypesFilterTab />,
};

export function FiltersTabsScreen({
  route: { params },
}: ScreenProps<FiltersParams, FiltersModalRoute.Initial>) {
  // What is edited before the stored filters have come would take their place.
  const isInitialized = useWorkspaceContext((workspace) => workspace.isInitialized);
  const stored = useStoredWorkspace();
  return (
    <View style={styles.screen}>
      {isInitialized ? (
        <FilterContextProvider>
          <FilterTabs {...params} />
        </FilterContextProvider>
      ) : (
        <NotLoaded {...stored} />
      )}
    </View>
  );
}

function FilterTabs({ context }: OfFilters) {
  const { t } = useTranslation();
  const { state } = useFilterContext();
  useBrokenFilters({ context });
  const [current, setCurrent] = useState(Teams);
  // Each tab keeps what was searched in it.
  const [opened, setOpened] = useState([Teams]);
  const open = (tab: FiltersTabRoute) => {
    setCurrent(tab);
    if (!opened.includes(tab)) setOpened([...opened, tab]);
  };
  const { selectedQueryConditions, selectedMemberTypeIds, selectedLeaveRequestTypeIds } = state;
  const ofSchedule = [
    { name: Employees, title: t('filters:member_plural'), count: state.selectedMemberIds.length },
    {
      name: Types,
      title: t('filters:type_plural'),
      count: [selectedQueryConditions, selectedMemberTypeIds, selectedLeaveRequestTypeIds].flat()
        .length,
    },
  ];
  return (
    <>
      <TabBar
        current={current}
        onPress={open}
        tabs={[
          { name: Teams, title: t('tsl.team_plural'), count: state.selectedTeamIds.length },
          { name: Skills, title: t('filters:skill_plural'), count: state.selectedSkillIds.length },
          {
            name: Locations,
            title: t('filters:location_plural'),
            count: state.selectedLocationIds.length,
          },
          ...(context === 'schedule' ? ofSchedule : []),
        ]}
      />
      {opened.map((tab) => (
        <View key={tab} style={tab === current ? styles.tab : styles.hidden}>
          {contents[tab]}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  tab: { flex: 1 },
  hidden: { display: 'none' },
});
