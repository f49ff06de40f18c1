import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import type { ScheduleSettings } from './settings';
import { settingsService } from './settingsService';

/** When the company usually works; nothing until that is known. */
export const useScheduleSettings = (): ScheduleSettings | undefined =>
  useRead({ ...settingsService.getScheduleSettings.query({}), ...seldomChanges }).data;
