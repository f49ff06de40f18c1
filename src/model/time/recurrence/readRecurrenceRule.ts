import { RRuleExtended } from './RRuleExtended';

/** Nothing also for a rule that the rule engine does not understand. */
export function readRecurrenceRule(text: string | null | undefined): RRuleExtended | null {
  try {
    return text ? RRuleExtended.fromString(text) : null;
  } catch {
    return null;
  }
}
