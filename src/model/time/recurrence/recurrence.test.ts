import { DateTime } from 'luxon';
import { RRule } from 'rrule';
import { getRecurrenceLengthFromDates, RecurrenceLength } from './getRecurrenceLengthFromDates';
import { readRecurrenceRule } from './readRecurrenceRule';
import { RecEndType, RRuleExtended } from './RRuleExtended';
import { RRULE_I18N } from './RRULE_I18N';
import { rRuleToText } from './rRuleToText';

const rule = (text: string) => RRuleExtended.fromString(text);

it('remembers how the editor built a rule', () => {
  expect(new RRuleExtended({ freq: RRule.DAILY })).toMatchObject({
    recEndType: RecEndType.Never,
    custom: false,
  });
  expect(new RRuleExtended({}, { recEndType: RecEndType.After })).toMatchObject({
    recEndType: RecEndType.After,
    custom: true,
  });
  expect(rule('FREQ=WEEKLY;COUNT=3')).toMatchObject({ custom: false, options: { count: 3 } });
});

it('passes over a rule that it does not understand', () => {
  expect(readRecurrenceRule('FREQ=DAILY;COUNT=2')?.options.count).toBe(2);
  expect([null, '', 'every now and then'].map(readRecurrenceRule)).toEqual([null, null, null]);
});

it.each([
  [6, undefined],
  [7, RecurrenceLength.TwoWeeks],
  [14.99, RecurrenceLength.TwoWeeks],
  [21, undefined],
  [59, RecurrenceLength.OneMonth],
  [100, RecurrenceLength.ThreeMonths],
  [130, undefined],
  [185, RecurrenceLength.SixMonths],
  [366, RecurrenceLength.OneYear],
  [7 * 365 + 2, RecurrenceLength.Never],
])('%s days are the length %s', (days, expected) => {
  const start = DateTime.utc(2025, 1, 6);
  expect(getRecurrenceLengthFromDates(start, start.plus({ hours: days * 24 }))).toBe(expected);
});

it.each([
  ['FREQ=DAILY', 'Every day', 'Chaque jour', 'Cada día'],
  [
    'FREQ=WEEKLY;BYDAY=MO,WE;UNTIL=20251014T235959Z',
    'Every week on Monday, Wednesday until October 14, 2025',
    "Chaque semaine le lundi, mercredi jusqu'au 14 octobre 2025",
    'Cada semana el lunes, miércoles hasta que 14 octubre 2025',
  ],
  [
    'FREQ=MONTHLY;BYDAY=+1TU;COUNT=1',
    'Every month on the 1st Tuesday for 1 time',
    'Chaque mois le 1er mardi pour 1 fois',
    'Cada mes el 1º martes durante 1 vez',
  ],
])('%s reads as a sentence in each language', (text, ...expected) => {
  expect(['en', 'fr', 'es'].map((language) => rRuleToText(rule(text), language))).toEqual(expected);
});

it.each([
  'INTERVAL=2;FREQ=WEEKLY;BYDAY=MO,TH',
  'FREQ=WEEKLY;BYDAY=MO,TU,WE,TH,FR',
  'FREQ=MONTHLY;BYDAY=+2TU',
  'FREQ=YEARLY;BYMONTH=3,8',
  'FREQ=DAILY;COUNT=3',
])('%s can be read back from its sentences', (text) => {
  for (const language of ['fr', 'es']) {
    const sentence = rRuleToText(rule(text), language);
    expect(RRule.fromText(sentence, RRULE_I18N[language]).toString()).toBe(`RRULE:${text}`);
  }
});

it('leaves the end of a rule out of its sentence when asked to', () => {
  const texts = ['FREQ=DAILY;COUNT=3', 'FREQ=DAILY;UNTIL=20251014T235959Z'];
  expect(texts.map((text) => rRuleToText(rule(text), 'fr', true))).toEqual([
    'Chaque jour',
    'Chaque jour',
  ]);
});

it.each([
  ['FREQ=WEEKLY;BYDAY=TU', 'FREQ=WEEKLY;BYDAY=WE'],
  ['FREQ=MONTHLY;BYDAY=+1TU', 'FREQ=MONTHLY;BYDAY=+2WE'],
  ['FREQ=WEEKLY;BYDAY=FR', 'FREQ=WEEKLY;BYDAY=FR'],
  ['FREQ=WEEKLY;BYDAY=MO,TU;COUNT=4', 'FREQ=WEEKLY;BYDAY=MO,TU;COUNT=4'],
  ['FREQ=DAILY', 'FREQ=DAILY'],
])('%s of a shift that moves to another day becomes %s', (text, expected) => {
  // Late in the evening, when it is tomorrow in UTC.
  const tuesday = DateTime.fromISO('2025-07-01T22:00', { zone: 'America/Toronto' });
  const moved = rule(text).startOn(tuesday.plus({ days: 8 }), tuesday);
  expect(moved.toString()).toBe(`DTSTART:20250709T000000Z\nRRULE:${expected}`);
});
