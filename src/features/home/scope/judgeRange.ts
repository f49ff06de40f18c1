import type { DateTime } from 'luxon';

/** In days. */
export const LONGEST_RANGE = 90;

export type ChosenRange = { from?: DateTime; to?: DateTime };

/** Whether two chosen days make a range; the times that a picker leaves in them do not count. */
export function judgeRange({ from, to }: ChosenRange) {
  if (!from || !to) return 'incomplete';
  const days = to.startOf('day').diff(from.startOf('day'), 'days').days;
  if (days < 0) return 'inverted';
  return days > LONGEST_RANGE ? 'tooLong' : 'acceptable';
}
