import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { settingsService } from '@/session/company/settingsService';

/** Whether the member may start a shift that nobody planned by clocking in; false until it is known. */
export function useFromPunchEnabled() {
  const { data: teamIds, isLoading } = useRead({
    queryKey: ['clocking-from-punch'],
    queryFn: () => settingsService.getPermissionSettingTeamIds('emplCanCreateFromPunchEvent', true),
    enabled: !!useCurrentGroup()?.clockingSettings?.mobileEnabled,
    ...seldomChanges,
  });
  return { fromPunchEnabled: !!teamIds?.length, isLoading };
}
