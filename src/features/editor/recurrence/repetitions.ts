import { DateTime, type DurationLikeObject } from 'luxon';
import { type Frequency, type Options, RRule, Weekday } from 'rrule';
import { isSameDate } from '@/model/time/dates';
import { getLastDay } from '@/model/time/recurrence/getLastDay';
import {
  getRecurrenceLengthFromDates,
  RecurrenceLength,
} from '@/model/time/recurrence/getRecurrenceLengthFromDates';
import { isoDayToRRuleDay, rRuleDayToIsoDay, toRuleDate } from '@/model/time/recurrence/rRuleDays';
import { RecEndType, RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { NUMBER_OF_MILLISECONDS_PER_DAY } from '@/model/time/units';

const { DAILY, WEEKLY, MONTHLY } = RRule;

/** What can be chosen with one press, in the order in which it is offered. */
export enum Repetition {
  None,
  Daily,
  Weekly,
  Monthly,
  Weekdays,
  Custom,
}

const dayOf = (start: DateTime) => new Weekday(isoDayToRRuleDay(start.weekday));

/** A rule goes on until the end of its last day, which the rule engine takes for one in UTC. */
export const endOfDay = (day: DateTime): Date =>
  new Date(toRuleDate(day).getTime() + NUMBER_OF_MILLISECONDS_PER_DAY - 1);

/** Each month on the weekday that the start is in its own, such as the second Tuesday. */
export const createMonthlyRule = (start: DateTime, until?: Date) =>
  new RRuleExtended({
    freq: MONTHLY,
    interval: 1,
    dtstart: toRuleDate(start),
    byweekday: [dayOf(start).nth(Math.ceil(start.day / 7))],
    until,
  });

/** The rule for a shift with that start; it ends when the former one did. */
export function createRule(
  repetition: Repetition,
  start: DateTime,
  former: RRuleExtended | null,
): RRuleExtended | null {
  const until = former?.options.until ?? undefined;
  const day = dayOf(start);
  const repeat = (freq: Frequency, byweekday?: Weekday[]): Partial<Options> => ({
    freq,
    interval: 1,
    dtstart: toRuleDate(start),
    byweekday,
    until,
  });
  switch (repetition) {
    case Repetition.None:
      return null;
    case Repetition.Daily:
      return new RRuleExtended(repeat(DAILY));
    case Repetition.Weekly:
      return new RRuleExtended(repeat(WEEKLY, [day]));
    case Repetition.Monthly:
      return createMonthlyRule(start, until);
    case Repetition.Weekdays:
      return new RRuleExtended(repeat(WEEKLY, [RRule.MO, RRule.TU, RRule.WE, RRule.TH, RRule.FR]));
    case Repetition.Custom:
      if (former?.custom) return former;
      return new RRuleExtended(repeat(WEEKLY, [day]), {
        recEndType: until && RecEndType.On,
      });
  }
}

export function getRepetition(rule: RRuleExtended | null): Repetition | undefined {
  if (!rule) return Repetition.None;
  if (rule.custom) return Repetition.Custom;
  const { freq, byweekday } = rule.options;
  if (freq === DAILY) return Repetition.Daily;
  if (freq === MONTHLY) return Repetition.Monthly;
  if (freq !== WEEKLY) return undefined;
  return { 1: Repetition.Weekly, 5: Repetition.Weekdays }[byweekday.length];
}

type Length = { length: RecurrenceLength; span: DurationLikeObject };

export const LENGTHS: readonly Length[] = [
  { length: RecurrenceLength.TwoWeeks, span: { weeks: 2 } },
  { length: RecurrenceLength.OneMonth, span: { months: 1 } },
  { length: RecurrenceLength.TwoMonths, span: { months: 2 } },
  { length: RecurrenceLength.ThreeMonths, span: { months: 3 } },
  { length: RecurrenceLength.SixMonths, span: { months: 6 } },
  { length: RecurrenceLength.OneYear, span: { months: 12 } },
];

/** For how long the shift repeats; nothing for a rule that ends otherwise, or never. */
export function getLength(rule: RRuleExtended, start: DateTime): RecurrenceLength | undefined {
  const lastDay = getLastDay(rule);
  if (!lastDay) return undefined;
  const dtstart = rule.origOptions.dtstart ?? toRuleDate(start);
  const firstDay = DateTime.fromJSDate(dtstart, { zone: 'utc' });
  // From this shift on, or from the first of its series.
  const exact = LENGTHS.find(({ span }) =>
    [start, firstDay].some((day) => isSameDate(day.plus(span), lastDay)),
  );
  return exact?.length ?? getRecurrenceLengthFromDates(firstDay, lastDay);
}

export const setLength = (rule: RRuleExtended, start: DateTime, { span }: Length): RRuleExtended =>
  new RRuleExtended({ ...rule.origOptions, until: endOfDay(start.plus(span)), count: undefined });

/** The rule with other parts, as somebody puts it together by hand. */
export const customise = (
  rule: RRuleExtended,
  changes: Partial<Options>,
  recEndType = rule.recEndType,
): RRuleExtended => new RRuleExtended({ ...rule.origOptions, ...changes }, { recEndType });

/** The weekdays on which the rule repeats, from Monday, 1. */
export const getWeekdays = ({ options }: RRuleExtended): number[] =>
  (options.byweekday ?? []).map(rRuleDayToIsoDay).sort((a, b) => a - b);

export const setWeekdays = (rule: RRuleExtended, start: DateTime, days: readonly number[]) =>
  customise(rule, {
    byweekday: days.length ? days.map((day) => new Weekday(isoDayToRRuleDay(day))) : [dayOf(start)],
  });

/** Only weeks have weekdays: every third day is a Tuesday at times. */
export const setFrequency = (rule: RRuleExtended, start: DateTime, freq: Frequency) =>
  freq === WEEKLY
    ? setWeekdays(customise(rule, { freq }), start, getWeekdays(rule))
    : customise(rule, { freq, byweekday: undefined });

const FIRST_END = { days: 14 };

export const setEndType = (rule: RRuleExtended, start: DateTime, end: RecEndType) =>
  end === RecEndType.After
    ? customise(rule, { count: 1, until: undefined }, end)
    : customise(
        rule,
        { count: undefined, until: rule.options.until ?? endOfDay(start.plus(FIRST_END)) },
        end,
      );
