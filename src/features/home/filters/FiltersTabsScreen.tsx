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
import { TabPages } from '@/ui/layout/TabPages';
import { theme } from '@/ui/theme';
import { EmployeesFilterTab } from './EmployeesFilterTab';
import { FilterContextProvider, useFilterContext } from './FilterContext';
import { LocationsFilterTab } from './LocationsFilterTab';
import { SkillsFilterTab } from './SkillsFilterTab';
import { TeamsFilterTab } from './TeamsFilterTab';
import { TypesFilterTab } from './TypesFilterTab';
import { useBrokenFilters } from './useBrokenFilters';

const { Teams, Skills, Locations, Employees, Types } = FiltersTabRoute;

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
  const { selectedQueryConditions, selectedMemberTypeIds, selectedLeaveRequestTypeIds } = state;
  const ofSchedule = [
    {
      name: Employees,
      title: t('filters:member_plural'),
      count: state.selectedMemberIds.length,
      content: <EmployeesFilterTab />,
    },
    {
      name: Types,
      title: t('filters:type_plural'),
      count: [selectedQueryConditions, selectedMemberTypeIds, selectedLeaveRequestTypeIds].flat()
        .length,
      content: <TypesFilterTab />,
    },
  ];
  return (
    <TabPages
      tabs={[
        {
          name: Teams,
          title: t('tsl.team_plural'),
          count: state.selectedTeamIds.length,
          content: <TeamsFilterTab />,
        },
        {
          name: Skills,
          title: t('filters:skill_plural'),
          count: state.selectedSkillIds.length,
          content: <SkillsFilterTab />,
        },
        {
          name: Locations,
          title: t('filters:location_plural'),
          count: state.selectedLocationIds.length,
          content: <LocationsFilterTab />,
        },
        ...(context === 'schedule' ? ofSchedule : []),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
});
