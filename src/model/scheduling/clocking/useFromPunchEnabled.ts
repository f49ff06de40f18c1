import { usePermissionSettingTeamIds } from '@/core/group/usePermissionSettingTeamIds';
import { useCurrentGroup } from '@/core/session/SessionContext';

/** Whether the member may start a shift that nobody planned by clocking in; false until it is known. */
export function useFromPunchEnabled(): { fromPunchEnabled: boolean } {
  const group = useCurrentGroup();
  const teamIds = usePermissionSettingTeamIds('emplCanCreateFromPunchEvent', true);
  return { fromPunchEnabled: !!teamIds?.length && !!group?.clockingSettings?.mobileEnabled };
}

export { useFromPunchEnabled as useClockingUtils };
