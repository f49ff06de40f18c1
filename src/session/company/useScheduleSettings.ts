import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import type { ScheduleSettings } from './settings';
import { settingsService } from './settingsService';

/** When the company usually works; nothing until that is known. */
export function useScheduleSettings(): ScheduleSettings | undefined {
  const groupId = useGroupId();
  return useRead({
    queryKey: ['schedule-settings', groupId],
    queryFn: () => settingsService.getScheduleSettings({}),
    ...seldomChanges,
  }).data;
}
