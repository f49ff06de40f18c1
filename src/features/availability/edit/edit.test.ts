import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import {
  WeekDayAvailabilityWeek,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { readInstant } from '@/model/time/instants';
import { TimeFrame } from '@/model/time/TimeFrame';
import { createBody, createUpdate, createValues } from './AvailabilityManageFormValues';
import { changeDay, replaceDays, resizeWeeks, switchDay } from './editWeeks';
import { judgeFrames } from './judgeFrames';
import { proposeSecondFrame } from './proposeSecondFrame';
import { splitHours } from './splitHours';
import { getUsualFrame } from './getUsualFrame';

const zone = 'America/Toronto';
const ms = (text: string) => DateTime.fromISO(text, { zone }).toMillis();

it.each<[string, [number, number][], ReturnType<typeof judgeFrames>]>([
  ['a night until midnight', [[1320, 1440]], undefined],
  ['no time at all', [[480, 480]], 'empty'],
  [
    'an end before the start, in the second',
    [
      [480, 720],
      [1020, 780],
    ],
    'empty',
  ],
  [
    'the later one first',
    [
      [780, 1020],
      [480, 720],
    ],
    undefined,
  ],
  [
    'a minute between them',
    [
      [480, 720],
      [721, 1020],
    ],
    undefined,
  ],
  [
    'times that only touch',
    [
      [480, 720],
      [720, 1020],
    ],
    'overlapping',
  ],
])('judges the times of a day: %s', (_, frames, expected) => {
  expect(judgeFrames(frames.map(([start, end]) => new TimeFrame(start, end)))).toBe(expected);
});

it.each<[string, first: [number, number], expected: [number, number]]>([
  ['the working day, when the first is a night', [1320, 1440], [480, 1020]],
  ['the afternoon after a morning', [480, 720], [780, 1020]],
  ['the morning before an evening', [780, 1260], [480, 720]],
  ['the evening after a long day', [360, 1260], [1320, 1440]],
  ['the early hours before a late day', [420, 1440], [0, 360]],
  ['the working day, when nobody has said yet where it is split', [480, 1020], [480, 1020]],
  ['the working day, when nothing is free', [30, 1410], [480, 1020]],
])('proposes as the second time of a day %s', (_, first, expected) => {
  const usual = new TimeFrame(480, 1020);
  expect(proposeSecondFrame(new TimeFrame(...first), usual)).toEqual(new TimeFrame(...expected));
});

it('changes days of one week, and keeps what was entered when weeks are added or taken away', () => {
  const weeks = resizeWeeks([], 2);
  const monday = weeks[1]?.days[1];
  const night = changeDay(monday ?? {}, { timeFrames: [new TimeFrame(1320, 1440)] });
  const changed = replaceDays(weeks, 1, [night, changeDay(night, { day: 3, isOn: false })]);
  expect(changed[0]).toBe(weeks[0]);
  expect(changed[1]?.days.map(({ isOn, allDayTimeFrame }) => isOn && !!allDayTimeFrame)).toEqual([
    true,
    false,
    true,
    false,
    true,
    true,
    true,
  ]);
  expect(resizeWeeks(resizeWeeks(changed, 4), 2)).toEqual(changed);
});

it('makes a day free that had no hours, and keeps those of any other', () => {
  const [off] = deserialize(WeekDayAvailabilityWeek, { days: [{ day: 0, isOn: false }] }).days;
  expect(switchDay(off!, true)).toMatchObject({ isOn: true, timeFrames: [new TimeFrame()] });
  const night = changeDay(off!, { isOn: true, timeFrames: [new TimeFrame(1320, 1440)] });
  expect(switchDay(switchDay(night, false), true)).toEqual(night);
});

describe('a weekly availability', () => {
  const stored = deserialize(WeekDayAvailabilityWithRelations, {
    _id: 'summer',
    weeks: [{ days: [{ day: 1, isOn: true, timeFrames: [{ startInMin: 0, endInMin: 480 }] }] }],
    fromDate: ms('2025-03-03'),
    toDate: ms('2025-04-01'),
    name: 'Summer',
    note: 'Exams',
    preferredMaxShiftsPerDay: 0,
  });
  // Further west, where these midnights are on the day before.
  const start = {
    weekStart: DateTime.fromISO('2025-06-09', { zone }),
    readDay: (at: number) => readInstant(at, zone),
  };

  it('is changed on the days of the company, with limits of 0 and the former note', () => {
    const values = createValues({ ...start, availability: stored, isNew: false });
    expect([values.fromDate.toISODate(), values.toDate?.toISODate()]).toEqual([
      '2025-03-03',
      '2025-03-31',
    ]);
    expect(createUpdate(createBody(values), stored)).toMatchObject({
      fromDate: ms('2025-03-03'),
      toDate: ms('2025-04-01') - 1,
      preferredMaxShiftsPerDay: 0,
      preferredMaxShiftsPerWeek: null,
    });
    const open = createUpdate(createBody({ ...values, toDate: null }), stored);
    expect(open).toMatchObject({ toDate: null });
    expect(open).not.toHaveProperty('note');
  });

  it('is entered anew as a copy, or as a week in which everything is possible', () => {
    const copy = createValues({ ...start, availability: stored, isNew: true });
    expect(copy).toMatchObject({ name: '', note: '', toDate: null, fromDate: start.weekStart });
    expect(copy.weeks).toEqual(stored.weeks);
    const { weeks } = createValues({ ...start, availability: null, isNew: true });
    expect(weeks.map(({ days }) => days.length)).toEqual([7]);
  });
});

it.each([
  [37.5, 37, 0.5],
  [7.9, 7, 0.75],
  [7.125, 7, 0],
])('shows %s hours as %s and %s', (value, hours, quarter) => {
  expect(splitHours(value)).toEqual({ hours, quarter });
});

it.each<[number | null | undefined, number | undefined, [number, number]]>([
  [undefined, undefined, [480, 1020]],
  [540, 1080, [540, 1080]],
  [1320, 360, [1320, 1440]],
])('starts from the working day of the company: %s to %s', (start, end, [from, to]) => {
  const settings = {
    defaultWorkStartsAtInM: { value: start ?? null },
    defaultWorkEndsAtInM: { value: end ?? null },
  };
  expect(getUsualFrame(settings)).toEqual(new TimeFrame(from, to));
});
