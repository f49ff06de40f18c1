import type { DateTime } from 'luxon';
import { RRule } from 'rrule';
import { isoDayToRRuleDay } from './rRuleDays';

/** The rule from another start on, as long as before; nothing for rules that don't move. */
export function createNewRRuleWithNewDate(rule: RRule, start: DateTime): RRule | undefined {
  const { freq, dtstart, until, byweekday } = rule.options;
  const moved = {
    ...rule.origOptions,
    dtstart: start.toJSDate(),
    until:
      dtstart && until
        ? new Date(until.getTime() + start.toMillis() - dtstart.getTime())
        : undefined,
  };
  const onDayOfStart = { ...moved, byweekday: [isoDayToRRuleDay(start.weekday)] };
  if (freq === RRule.MONTHLY) return new RRule(onDayOfStart);
  if (freq === RRule.WEEKLY) return new RRule(byweekday?.length === 1 ? onDayOfStart : moved);
  return freq === RRule.DAILY ? new RRule(moved) : undefined;
}
