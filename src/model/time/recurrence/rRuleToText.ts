import { RRule } from 'rrule';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { getLastDay } from './getLastDay';
import { toRuleDate } from './rRuleDays';
import { RRULE_I18N } from './RRULE_I18N';

/** The rule as a sentence: "Every week on Monday until October 14, 2025". */
export function rRuleToText(rule: RRule, language: string, withoutEnd = false): string {
  const lastDay = getLastDay(rule);
  const shown = new RRule({
    ...rule.origOptions,
    // The engine writes the date in UTC.
    until: lastDay && !withoutEnd ? toRuleDate(lastDay) : undefined,
    ...(withoutEnd && { count: undefined }),
  });
  const table = RRULE_I18N[language];
  if (!table) return toCapFirstLetter(shown.toText());
  const { toTextTokens, dateFormatter } = table;
  return toCapFirstLetter(
    shown.toText((word) => toTextTokens[String(word)] ?? String(word), table, dateFormatter),
  );
}
