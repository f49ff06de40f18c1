import { RRule } from 'rrule';
import { toCapFirstLetter } from '@/model/organisation/formatting/toCapFirstLetter';
import { RRULE_I18N } from './RRULE_I18N';

/** The rule as a sentence: "Every week on Monday until October 14, 2025". */
export function rRuleToText(rule: RRule, language: string, withoutEnd = false): string {
  const shown = withoutEnd
    ? new RRule({ ...rule.origOptions, until: undefined, count: undefined })
    : rule;
  const table = RRULE_I18N[language];
  if (!table) return toCapFirstLetter(shown.toText());
  const { toTextTokens, dateFormatter } = table;
  return toCapFirstLetter(
    shown.toText((word) => toTextTokens[String(word)] ?? String(word), table, dateFormatter),
  );
}
