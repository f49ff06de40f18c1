import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { settingsService } from '@/session/company/settingsService';

/** What employees may see of shifts in one place; all shifts there share the answer. */
export function usePrivacySettings(teamId?: string, locationId?: string, skillId?: string) {
  const { data } = useRead({
    ...settingsService.getPrivacySettingsForDTSL.query({ teamId, locationId, skillId }),
    ...seldomChanges,
    enabled: !!(teamId && locationId && skillId),
  });
  return { privacySettings: data };
}
