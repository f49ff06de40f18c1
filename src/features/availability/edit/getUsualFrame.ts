import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';
import { TimeFrame } from '@/model/time/TimeFrame';
import type { ScheduleSettings } from '@/session/company/settings';

const EIGHT = 8 * 60;
const SEVENTEEN = 17 * 60;

/** The company's working day; where it goes on over midnight, until then. */
export function getUsualFrame({
  defaultWorkStartsAtInM,
  defaultWorkEndsAtInM,
}: ScheduleSettings = {}): TimeFrame {
  const start = defaultWorkStartsAtInM?.value ?? EIGHT;
  const end = defaultWorkEndsAtInM?.value ?? SEVENTEEN;
  return new TimeFrame(start, end > start ? end : NUMBER_OF_MINUTES_PER_DAY);
}
