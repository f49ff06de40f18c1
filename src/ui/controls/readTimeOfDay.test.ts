import { readTimeOfDay } from './readTimeOfDay';

it.each([
  ['7:30', 450],
  ['0730', 450],
  ['730', 450],
  ['19h30', 1170],
  ['7:30 PM', 1170],
  ['730p', 1170],
  ['7:30 p. m.', 1170],
  ['12 am', 0],
  ['12:05 pm', 725],
  ['22', 1320],
  ['24:00', undefined],
  ['13 pm', undefined],
  ['7:3', undefined],
  ['7:75', undefined],
  ['', undefined],
])('takes %j for minute %p of the day', (text, minutes) => {
  expect(readTimeOfDay(text)).toBe(minutes);
});
