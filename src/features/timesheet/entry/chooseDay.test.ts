/*
 * Checks which day is proposed for forgotten hours, with plain numbers in place of instants.
 */
import { chooseDay } from './chooseDay';

const period = { from: 10, to: 30 };

// For the week 7 to 13, the start is max(7, 10) = 10. As 18 lies after 13, the answer is 10.
it.each([
  ['today in the week that runs', 15, { from: 14, to: 20 }, 15],
  ['the first day of a week that is over', 25, { from: 14, to: 20 }, 14],
  ['the first day of a week that is still to come', 12, { from: 14, to: 20 }, 14],
  ['the first day that the period has of a week which began before', 18, { from: 7, to: 13 }, 10],
  ['a day of the period when its last week still runs', 31, { from: 28, to: 34 }, 28],
  ['a day of the period until its weeks are known', 40, undefined, 10],
])('proposes %s', (_, now, week, day) => {
  expect(chooseDay(now, period, week)).toBe(day);
});
