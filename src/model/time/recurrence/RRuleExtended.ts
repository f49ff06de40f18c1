import type { DateTime } from 'luxon';
import { type ByWeekday, type Options, RRule, Weekday } from 'rrule';
import { isoDayToRRuleDay, toRuleDate } from './rRuleDays';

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

  /** The rule for a shift on another day. What it says of the shift's own weekday alone moves along. */
  startOn(day: DateTime, former: DateTime): RRuleExtended {
    const { byweekday } = this.origOptions;
    const [own, ...others] = [byweekday ?? []].flat().map(toWeekday);
    const isOwn = own?.weekday === isoDayToRRuleDay(former.weekday) && !others.length;
    const moved = new Weekday(isoDayToRRuleDay(day.weekday), own?.n && Math.ceil(day.day / 7));
    return new RRuleExtended(
      { ...this.origOptions, dtstart: toRuleDate(day), byweekday: isOwn ? [moved] : byweekday },
      this.origCustomOptions,
    );
  }

  static override fromString(text: string): RRuleExtended {
    return new RRuleExtended(RRule.parseString(text));
  }
}

const toWeekday = (day: ByWeekday): Weekday =>
  typeof day === 'string' ? Weekday.fromStr(day) : typeof day === 'number' ? new Weekday(day) : day;

export const getDefaultRuleOptions = (start: DateTime): Partial<Options> => ({
  freq: RRule.DAILY,
  interval: 1,
  dtstart: start.toJSDate(),
});
