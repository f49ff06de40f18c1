import type { DateTime } from 'luxon';
import { type Options, RRule } from 'rrule';

/** How a rule ends. */
export enum RecEndType {
  /** On a date. */
  On,
  /** After a number of occurrences. */
  After,
  Never,
}

export enum MonthlyRecType {
  date,
  dayOfTheWeek,
}

type CustomRuleOptions = { recEndType?: RecEndType };

/** A recurrence rule that remembers how it was put together in the editor. */
export class RRuleExtended extends RRule {
  recEndType: RecEndType | undefined = RecEndType.Never;
  readonly custom: boolean;

  constructor(
    options: Partial<Options>,
    readonly origCustomOptions?: CustomRuleOptions,
  ) {
    super(options);
    this.custom = !!origCustomOptions;
    if (origCustomOptions) this.recEndType = origCustomOptions.recEndType;
  }

  static override fromString(text: string): RRuleExtended {
    return new RRuleExtended(RRule.parseString(text));
  }
}

export const getDefaultRuleOptions = (start: DateTime): Partial<Options> => ({
  freq: RRule.DAILY,
  interval: 1,
  dtstart: start.toJSDate(),
});
