import { DateTime } from 'luxon';
import { RRule } from 'rrule';
import { startI18n } from '@/i18n/i18n';
import { RecEndType, RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { describeLength, describeRepetition } from './describeRecurrence';
import {
  createRule,
  getLength,
  LENGTHS,
  Repetition,
  setEndType,
  setFrequency,
  setLength,
  setWeekdays,
} from './repetitions';

const { Daily, Weekly, Monthly, Weekdays, Custom } = Repetition;

/** Late in the evening, when it is tomorrow in UTC. */
const evening = (date: string) => DateTime.fromISO(`${date}T22:00`, { zone: 'America/Toronto' });
const tuesday = evening('2024-03-05');
const create = (repetition: Repetition, start = tuesday, former: RRuleExtended | null = null) =>
  createRule(repetition, start, former) as RRuleExtended;
/** The rule without the day on which it begins. */
const read = (rule: RRuleExtended) => rule.toString().split('INTERVAL=1')[1];

beforeAll(() => startI18n('en'));

it.each([
  [Daily, '2024-03-05', 'Daily', ''],
  [Weekly, '2024-03-05', 'Weekly on Tuesday', ';BYDAY=TU'],
  [Monthly, '2024-03-05', 'Every month on the 1st Tuesday', ';BYDAY=+1TU'],
  [Monthly, '2024-03-12', 'Every month on the 2nd Tuesday', ';BYDAY=+2TU'],
  [Monthly, '2024-03-19', 'Every month on the 3rd Tuesday', ';BYDAY=+3TU'],
  [Monthly, '2024-01-31', 'Every month on the 5th Wednesday', ';BYDAY=+5WE'],
  [Weekdays, '2024-03-05', 'Every weekday (Monday to Friday)', ';BYDAY=MO,TU,WE,TH,FR'],
])('choice %i for a shift on %s is offered and made as %s', (repetition, date, text, rule) => {
  expect(describeRepetition(repetition, evening(date))).toBe(text);
  expect(read(create(repetition, evening(date)))).toBe(rule);
});

it('calls each length what was chosen, also at the end of a month', () => {
  const start = evening('2024-01-31');
  const rules = LENGTHS.map((length) => setLength(create(Daily, start), start, length));
  expect(rules.map((rule) => [describeLength(getLength(rule, start)), read(rule)])).toEqual([
    ['2 weeks', ';UNTIL=20240214T235959Z'],
    ['1 month', ';UNTIL=20240229T235959Z'],
    ['2 months', ';UNTIL=20240331T235959Z'],
    ['3 months', ';UNTIL=20240430T235959Z'],
    ['6 months', ';UNTIL=20240731T235959Z'],
    ['12 months', ';UNTIL=20250131T235959Z'],
  ]);
});

it.each(LENGTHS)('knows a series of $span in its second shift, too', (length) => {
  const [first, second] = [evening('2027-01-13'), evening('2027-01-20')];
  expect(getLength(setLength(create(Weekly, first), first, length), second)).toBe(length.length);
});

it('puts a rule together by hand', () => {
  const custom = create(Custom);
  const daily = setFrequency(custom, tuesday, RRule.DAILY);
  const onDate = setEndType(custom, tuesday, RecEndType.On);
  expect(custom).toMatchObject({ custom: true, recEndType: undefined });
  expect(
    [
      daily,
      setFrequency(daily, tuesday, RRule.WEEKLY),
      setWeekdays(custom, tuesday, [4, 1]),
      setWeekdays(custom, tuesday, []),
      onDate,
      setEndType(onDate, tuesday, RecEndType.After),
    ].map(read),
  ).toEqual([
    '',
    ';BYDAY=TU',
    ';BYDAY=TH,MO',
    ';BYDAY=TU',
    ';BYDAY=TU;UNTIL=20240319T235959Z',
    ';BYDAY=TU;COUNT=1',
  ]);
  // It ends when the one before did.
  const former = RRuleExtended.fromString('FREQ=DAILY;UNTIL=20240319T235959Z');
  expect(create(Custom, tuesday, former)).toMatchObject({ recEndType: RecEndType.On });
});
