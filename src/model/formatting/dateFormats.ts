import { DateTime } from 'luxon';

/** What `formatDate` takes, with an example of each. */
export const dateFormats = {
  /** 10/14/2025 */
  short: DateTime.DATE_SHORT,
  /** Oct 14, 2025 */
  medium: DateTime.DATE_MED,
  /** Tue, Oct 14, 2025 */
  mediumWithWeekday: DateTime.DATE_MED_WITH_WEEKDAY,
  /** October 14, 2025 */
  full: DateTime.DATE_FULL,
  /** Tuesday, October 14, 2025 */
  fullWithWeekday: DateTime.DATE_HUGE,
};
