import { useCurrentGroup } from '@/model/account/SessionContext';
import type { Group } from '@/model/organisation/Group';
import { EventType } from '@/model/scheduling/event/EventType';

export function readGroupSettings(group: Partial<Group> = {}) {
  const { clockingSettings } = group;
  /** A company with very many people goes without what would be too slow for it. */
  const isSmall = !group.bigData;
  const hasJobPortal = !!(group.qjr && group.qjrValidated);
  return {
    budgetsEnabled: group.budgetSettings?.enabled ?? false,
    requiresLocation: !group.eventLocationOptional,
    employeesCanSeeOpenShiftCount: group.employeesCanSeeOpenShiftCount ?? false,
    clockingEnabled: !!(clockingSettings?.enabled || clockingSettings?.mobileEnabled),
    clockingPictureRequired: !!clockingSettings?.pictureRequired,
    scheduleGroupingEnabled: isSmall,
    showNonScheduledEnabled: isSmall,
    showMembersSelectorCalendar: isSmall,
    employeesStatsEnabled: isSmall,
    personalizedEnabled: isSmall,
    replacementsEnabled: !!group.supportedEventTypes?.includes(EventType.Replacement),
    defaultShiftOverTwoDaysDisplay: group.defaultShiftOverTwoDaysDisplay,
    defaultShowTeamNameInDashboard: group.defaultShowTeamNameInDashboard,
    hasJobPortal,
    unsolicitedApplicationsEnabled: hasJobPortal && !group.qjrUnsolicitedApplicationsDisabled,
  };
}

/** How the open company works, as far as its own record tells. */
export const useGroupSettings = () => readGroupSettings(useCurrentGroup());
