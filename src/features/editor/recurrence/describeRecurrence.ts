import type { DateTime } from 'luxon';
import { RRule } from 'rrule';
import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/TextKey';
import { RecurrenceLength } from '@/model/time/recurrence/getRecurrenceLengthFromDates';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { formatWeekDayName } from '@/model/time/weekdays';
import { createMonthlyRule, Repetition } from './repetitions';

const { t } = i18n;

const periods: Partial<Record<number, TextKey>> = {
  [RRule.DAILY]: 'formats.date.days',
  [RRule.WEEKLY]: 'formats.date.weeks',
  [RRule.MONTHLY]: 'formats.date.months',
  [RRule.YEARLY]: 'formats.date.years',
};

/** "2 weeks" */
export function formatPeriod(frequency: number, count: number): string {
  const key = periods[frequency];
  return key ? t(key, { count }) : '';
}

/** What a choice means for a shift with that start: "Weekly on Tuesday". */
export function describeRepetition(repetition: Repetition, start: DateTime): string {
  const weekDay = formatWeekDayName('long', i18n.language, start.weekday - 1);
  switch (repetition) {
    case Repetition.None:
      return t('rRule.doesNotRepeat');
    case Repetition.Daily:
      return t('rRule.daily');
    case Repetition.Weekly:
      return t('rRule.everyWeekOnDay', { weekDay });
    case Repetition.Monthly:
      // "Every 2nd Tuesday" would read as every other week.
      return rRuleToText(createMonthlyRule(start), i18n.language);
    case Repetition.Weekdays:
      return t('rRule.everyWeekday');
    case Repetition.Custom:
      return t('rRule.custom');
  }
}

/** "2 weeks"; a rule that goes on for ever, or ends otherwise, has no length to name. */
export function describeLength(length: RecurrenceLength | undefined): string {
  switch (length) {
    case RecurrenceLength.TwoWeeks:
      return t('formats.date.weeks', { count: 2 });
    case undefined:
    case RecurrenceLength.Never:
      return '';
    default:
      return t('formats.date.months', { count: MONTHS[length] });
  }
}

const MONTHS = {
  [RecurrenceLength.OneMonth]: 1,
  [RecurrenceLength.TwoMonths]: 2,
  [RecurrenceLength.ThreeMonths]: 3,
  [RecurrenceLength.SixMonths]: 6,
  [RecurrenceLength.OneYear]: 12,
};
