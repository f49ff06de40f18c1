import { useCurrentGroup } from '@/model/account/SessionContext';
import { usePermissionSettingTeamIds } from '@/session/company/usePermissionSettingTeamIds';

/** Whether the member may start a shift that nobody planned by clocking in; false until it is known. */
export function useFromPunchEnabled() {
  const enabled = !!useCurrentGroup()?.clockingSettings?.mobileEnabled;
  const { data: teamIds, isLoading } = usePermissionSettingTeamIds(
    'emplCanCreateFromPunchEvent',
    true,
    { enabled },
  );
  return { fromPunchEnabled: !!teamIds?.length, isMissing: enabled && !teamIds, isLoading };
}
