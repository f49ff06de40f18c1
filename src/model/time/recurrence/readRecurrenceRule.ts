import type { RRuleExtended } from './RRuleExtended';

/** Nothing also for a rule that the rule engine does not understand. */
export function readRecurrenceRule(text: string | null | undefined): RRuleExtended | null {
  if (!text) return null;
  // Heavy, and every shift leads here: it runs with the first rule that is read.
  const engine = require('./RRuleExtended') as typeof import('./RRuleExtended');
  try {
    return engine.RRuleExtended.fromString(text);
  } catch {
    return null;
  }
}
