import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { settingsService } from '@/session/company/settingsService';

/** How the hours of a shift's team, position and location are clocked; nothing until it is known. */
export function useClockingSettingsForEvent(event?: ScheduleEvent) {
  const { teamId, skillId, locationId } = event ?? {};
  const { data } = useRead({
    ...settingsService.getClockingSettingForDTSL.query({ teamId, skillId, locationId }),
    enabled: !!event,
    ...seldomChanges,
  });
  return data;
}
