import { DateTime } from 'luxon';
import { RRule } from 'rrule';
import {
  createRule,
  customise,
  getLength,
  getRepetition,
  LENGTHS,
  Repetition,
  setEndType,
  setFrequency,
  setLength,
  setWeekdays,
} from '@/features/editor/recurrence/repetitions';
import {
  describeLength,
  describeRepetition,
} from '@/features/editor/recurrence/describeRecurrence';
import { startI18n } from '@/i18n/i18n';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { RecEndType, type RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { found } from '../../frame/Refusal';
import { World } from '../../frame/World';
import { companiesOf } from '../companies';
import { repeatShift } from './series';
import { createShift } from './Shift';

const LANGUAGES = ['en', 'fr', 'es'] as const;

/** When the shifts are that the service makes of a rule, by the clock on the wall. */
function makeShifts(start: DateTime, rule: RRuleExtended): string[] {
  const world = new World();
  const company = found(companiesOf(world)[0]);
  const shift = createShift({
    _id: 'first',
    startsAt: start.toMillis(),
    endsAt: start.plus({ hours: 8 }).toMillis(),
    timeZone: 'America/Toronto',
    rrule: rule.toString(),
    teamId: '',
    skillId: '',
  });
  return [shift, ...repeatShift(shift, { world, company })].map(({ startsAt }) =>
    DateTime.fromMillis(startsAt, { zone: 'America/Toronto' }).toFormat('yyyy-MM-dd HH:mm'),
  );
}

const repeat = (choice: Repetition, start: DateTime, former: RRuleExtended | null = null) =>
  found(createRule(choice, start, former) ?? undefined);

const at = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' });
const lengthOf = (months: number) =>
  found(LENGTHS.find(({ span }) => (months ? span.months === months : span.weeks)));

it.each<[string, Repetition, number, string, string[][], string[]]>([
  [
    // The clocks go forward on the 10th.
    '2024-03-05T08:00',
    Repetition.Weekly,
    0,
    'DTSTART:20240305T000000Z\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=TU;UNTIL=20240319T235959Z',
    [
      ['Weekly on Tuesday', '2 weeks', 'Every week on Tuesday until March 19, 2024'],
      ['Chaque semaine le mardi', '2 semaines', "Chaque semaine le mardi jusqu'au 19 mars 2024"],
      ['Semanal los martes', '2 semanas', 'Cada semana el martes hasta que 19 marzo 2024'],
    ],
    ['2024-03-05 08:00', '2024-03-12 08:00', '2024-03-19 08:00'],
  ],
  [
    // In UTC this is the next day, and the month has no 31st after it.
    '2026-01-31T22:00',
    Repetition.Monthly,
    1,
    'DTSTART:20260131T000000Z\nRRULE:FREQ=MONTHLY;INTERVAL=1;BYDAY=+5SA;UNTIL=20260228T235959Z',
    [
      [
        'Every month on the 5th Saturday',
        '1 month',
        'Every month on the 5th Saturday until February 28, 2026',
      ],
      [
        'Chaque mois le 5ième samedi',
        '1 mois',
        "Chaque mois le 5ième samedi jusqu'au 28 février 2026",
      ],
      ['Cada mes el 5to sábado', '1 mes', 'Cada mes el 5to sábado hasta que 28 febrero 2026'],
    ],
    ['2026-01-31 22:00'],
  ],
  [
    '2025-10-31T22:00',
    Repetition.Weekdays,
    0,
    'DTSTART:20251031T000000Z\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO,TU,WE,TH,FR;UNTIL=20251114T235959Z',
    [
      ['Every weekday (Monday to Friday)', '2 weeks', 'Every weekday until November 14, 2025'],
      [
        'Chaque jour de la semaine (du lundi au vendredi)',
        '2 semaines',
        "Chaque lundi, mardi, mercredi, jeudi et vendredi jusqu'au 14 novembre 2025",
      ],
      [
        'Todos los días (de lunes a viernes)',
        '2 semanas',
        'Cada lunes, martes, miércoles, jueves y viernes hasta que 14 noviembre 2025',
      ],
    ],
    [
      '2025-10-31 22:00',
      ...['03', '04', '05', '06', '07', '10', '11', '12', '13', '14'].map(
        (day) => `2025-11-${day} 22:00`,
      ),
    ],
  ],
])(
  'from %s on, choice %i for %i months is %s',
  async (iso, choice, months, text, texts, shifts) => {
    const start = at(iso);
    const rule = setLength(repeat(choice, start), start, lengthOf(months));
    expect(rule.toString()).toBe(text);
    expect(getRepetition(rule)).toBe(choice);
    const described = [];
    for (const language of LANGUAGES) {
      await startI18n(language);
      described.push([
        describeRepetition(choice, start),
        describeLength(getLength(rule, start)),
        rRuleToText(rule, language),
      ]);
    }
    expect(described).toEqual(texts);
    expect(makeShifts(start, rule)).toEqual(shifts);
  },
);

describe('put together by hand', () => {
  const start = at('2025-01-31T08:00');
  const custom = repeat(Repetition.Custom, start);
  const after = (count: number, rule: RRuleExtended) =>
    customise(setEndType(rule, start, RecEndType.After), { count });

  it.each<[string, RRuleExtended, string[]]>([
    [
      'Every 2 weeks on Monday, Friday for 4 times',
      after(4, setWeekdays(customise(custom, { interval: 2 }), start, [1, 5])),
      ['2025-01-31', '2025-02-10', '2025-02-14', '2025-02-24'],
    ],
    [
      'Every month for 3 times',
      after(3, setFrequency(custom, start, RRule.MONTHLY)),
      ['2025-01-31', '2025-03-31', '2025-05-31'],
    ],
    [
      'Every 5 days until February 14, 2025',
      setEndType(
        setFrequency(customise(custom, { interval: 5 }), start, RRule.DAILY),
        start,
        RecEndType.On,
      ),
      ['2025-01-31', '2025-02-05', '2025-02-10'],
    ],
    [
      'Every week on Friday for 2 times',
      after(2, setFrequency(setFrequency(custom, start, RRule.YEARLY), start, RRule.WEEKLY)),
      ['2025-01-31', '2025-02-07'],
    ],
    ['Every week on Friday for 1 time', after(1, setWeekdays(custom, start, [])), ['2025-01-31']],
  ])('%s', (text, rule, days) => {
    expect(rRuleToText(rule, 'en')).toBe(text);
    expect(makeShifts(start, rule)).toEqual(days.map((day) => `${day} 08:00`));
  });

  it('ends when the rule before it did, but not after as many times', () => {
    const limited = setLength(custom, start, lengthOf(2));
    expect(repeat(Repetition.Custom, start, limited)).toMatchObject({
      recEndType: RecEndType.On,
      options: { until: new Date('2025-03-31T23:59:59.999Z') },
    });
    expect(repeat(Repetition.Daily, start, after(5, custom)).options.count).toBeNull();
    expect(repeat(Repetition.Custom, start, custom)).toBe(custom);
  });
});

it('names the date on which an older rule ends as the device shows it', () => {
  const until = DateTime.local(2025, 3, 14, 23, 59, 59);
  const rule = setLength(
    repeat(Repetition.Daily, at('2025-03-01T08:00')),
    at('2025-03-01T08:00'),
    lengthOf(1),
  );
  expect(rRuleToText(customise(rule, { until: until.toJSDate() }), 'en')).toMatch('March 14, 2025');
});
