import type { TimeFrame } from '@/model/time/TimeFrame';
import { useScheduleSettings } from '@/session/company/useScheduleSettings';
import { getUsualFrame } from './getUsualFrame';

/** What somebody who does not take the whole day starts from. */
export const useUsualFrame = (): TimeFrame => getUsualFrame(useScheduleSettings().data);
