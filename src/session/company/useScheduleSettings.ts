import { seldomChanges } from '@/http/queryClient';
import { type Read, useRead } from '@/http/useRead';
import type { ScheduleSettings } from './settings';
import { settingsService } from './settingsService';

/** When the company usually works. */
export const useScheduleSettings = (): Read<ScheduleSettings> =>
  useRead({ ...settingsService.getScheduleSettings.query({}), ...seldomChanges });
