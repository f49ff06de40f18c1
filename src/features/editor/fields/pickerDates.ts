import type { DateTime } from 'luxon';

/*
 * Pickers know the device's zone only. A day and a time in it on which no clock changes stand for those of
 * the shift's own clocks.
 */

export const toPickedDay = ({ year, month, day }: DateTime): Date =>
  new Date(year, month - 1, day, 12);

export const toPickedTime = ({ hour, minute }: DateTime): Date =>
  new Date(2000, 0, 1, hour, minute);
