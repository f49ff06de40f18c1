import { usePermissionSettingTeamIds } from '@/session/company/usePermissionSettingTeamIds';
import { useCurrentGroup } from '@/model/account/SessionContext';

/** Whether the member may start a shift that nobody planned by clocking in; false until it is known. */
export function useFromPunchEnabled(): { fromPunchEnabled: boolean } {
  const group = useCurrentGroup();
  const teamIds = usePermissionSettingTeamIds('emplCanCreateFromPunchEvent', true);
  return { fromPunchEnabled: !!teamIds?.length && !!group?.clockingSettings?.mobileEnabled };
}

export { useFromPunchEnabled as useClockingUtils };
