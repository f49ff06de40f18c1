import { DateTime } from 'luxon';
import { placeLeave } from './placeLeave';

const MONTREAL = 'America/Toronto';
const PARIS = 'Europe/Paris';
const TOKYO = 'Asia/Tokyo';

it.each([
  ['half a day keeps its hours', '09:00', '12:00', false, MONTREAL, '14 09:00', '14 12:00'],
  ['hours given abroad', '15:00', '18:00', false, PARIS, '14 09:00', '14 12:00'],
  ['a whole day', '00:00', '23:59', true, MONTREAL, '14 00:00', '14 23:59'],
  ['a whole day picked abroad', '00:00', '23:59', true, TOKYO, '14 00:00', '14 23:59'],
  ['a whole day without its hours', '00:00', '00:00', true, PARIS, '14 00:00', '14 23:59'],
  ['a whole day of no zone', '00:00', '23:59', true, undefined, '14 00:00', '14 23:59'],
])('tells by the clock of the company: %s', (_, start, end, isWhole, timeZone, first, last) => {
  const read = (time: string) =>
    DateTime.fromISO(`2025-07-14T${time}`, { zone: timeZone ?? MONTREAL }).toMillis();
  const leave = { from: read(start), to: read(end), fromAllDay: isWhole, toAllDay: isWhole };
  const { from, to } = placeLeave({ ...leave, timeZone }, MONTREAL);
  expect([from, to].map((date) => date.toFormat('d HH:mm'))).toEqual([first, last]);
  expect([from.zoneName, to.zoneName]).toEqual([MONTREAL, MONTREAL]);
});
