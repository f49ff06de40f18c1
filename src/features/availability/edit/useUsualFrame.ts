import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { settingsService } from '@/session/company/settingsService';
import { getUsualFrame } from './getUsualFrame';

/** What somebody who does not take the whole day starts from. */
export function useUsualFrame(): TimeFrame {
  const groupId = useGroupId();
  const { data } = useRead({
    queryKey: ['schedule-settings', groupId],
    queryFn: () => settingsService.getScheduleSettings({}),
    ...seldomChanges,
  });
  return getUsualFrame(data);
}
