/*
 * Turns the service's list of company modules into one boolean per module and shares them through
 * a context. The provider reads the list for the current company, `readModules` flattens it, and
 * `useGroupModulesContext` renames the result for the screens.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import { groupService } from './groupService';
import { type GroupModules, ModuleType } from '@/model/organisation/GroupModules';

type GroupModulesValue = Record<ModuleType, boolean> & {
  isLoadingGroupModules: boolean;
  hasNewModules: boolean;
};

/**
 * Called without modules it gives the loading value, with each module off, which is also the
 * context's default. An entry that is new but inactive, say for TASKS, gives `tasks: false` and
 * `hasNewModules: true`.
 */
function readModules(modules?: GroupModules): GroupModulesValue {
  const infos = modules?.groupModulesInfo ?? [];
  const isActive = (type: ModuleType) =>
    infos.some((info) => info.moduleType === type && info.isActive);
  return {
    tasks: isActive(ModuleType.TASKS),
    expenses: isActive(ModuleType.EXPENSES),
    timesheets: isActive(ModuleType.TIMESHEETS),
    qualifications: isActive(ModuleType.QUALIFICATIONS),
    recruitment: isActive(ModuleType.RECRUITMENT),
    isLoadingGroupModules: !modules,
    hasNewModules: infos.some(({ isNew }) => isNew),
  };
}

export const GroupModulesContext = createContext(readModules());

/**
 * Without a company id the query can still be built but stays disabled, so `isLoadingGroupModules`
 * remains true until there is an id and an answer.
 */
export const groupModulesQuery = (groupId = '') => ({
  ...groupService.getModules.query(groupId),
  enabled: !!groupId,
  ...seldomChanges,
});

export function GroupModulesProvider({ children }: PropsWithChildren) {
  const { data } = useRead(groupModulesQuery(useGroupId()));
  return <GroupModulesContext value={readModules(data)}>{children}</GroupModulesContext>;
}

/** What the company uses. Until that is known, nothing is offered and `isLoadingGroupModules` says why. */
export function useGroupModulesContext() {
  const modules = useContext(GroupModulesContext);
  return {
    showTimesheets: modules.timesheets,
    showExpenses: modules.expenses,
    showQualifications: modules.qualifications,
    showTasksModule: modules.tasks,
    showRecruitmentModule: modules.recruitment,
    isLoadingGroupModules: modules.isLoadingGroupModules,
  };
}
