import { roundNumber } from '@/model/formatting/roundNumber';
import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import { SimplifiedSideLists } from '@/model/organisation/SimplifiedSideLists';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';

/** The unit of a budget. */
export enum BudgetType {
  HOUR = 'hour',
  AMOUNT = 'amount',
}

/**
 * What a budget has left in a week. WD counts drafts too, WithShifts the shift that is being created or
 * changed.
 */
export class BudgetPeriod {
  fromDate!: number;
  toDate!: number;
  total = 0;
  totalWD = 0;
  totalWithShifts = 0;
  remaining = 0;
  remainingWD = 0;
  /** Below zero when the shift costs more than is left. */
  remainingWithShifts = 0;
  overtime = 0;
  paid = 0;
  days: Record<string, { value: number; valueWD: number }> = {};
  /** Set when the service warns of this week. */
  warning?: unknown;

  get hasDifferentDraftValue(): boolean {
    return this.total !== this.totalWD;
  }

  get hasDifferentWithShiftsValue(): boolean {
    return this.remaining !== this.remainingWithShifts;
  }

  get willExceedBudget(): boolean {
    // The decimals of hours add up to a hair more than a full budget at times.
    return roundNumber(this.remainingWithShifts, 2) < 0;
  }

  getDayValue(day: string, withDrafts: boolean): number | undefined {
    return this.days[day]?.[withDrafts ? 'valueWD' : 'value'];
  }
}

/** A budget that a shift touches, as the service checked it. */
export class ValidateBudget extends LocalizedEntity {
  static nested = { periods: BudgetPeriod };

  /** For each period, in the unit of `type`. */
  value!: number;
  type!: BudgetType;
  periods: BudgetPeriod[] = [];
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];

  get hasDifferentDraftValues(): boolean {
    return this.periods.some(({ hasDifferentDraftValue }) => hasDifferentDraftValue);
  }

  get hasWarning(): boolean {
    return this.periods.some(({ warning }) => !!warning);
  }
}

export class ValidateBudgetWithRelations extends ValidateBudget {
  teams?: SimplifiedTeam[];
  skills?: SimplifiedSkill[];
  locations?: SimplifiedLocation[];
}

export class GetBudgetsImpactedResponse extends SimplifiedSideLists {
  static override nested = { ...SimplifiedSideLists.nested, budgets: ValidateBudget };

  budgets: ValidateBudget[] = [];
}

export { GetBudgetsImpactedResponse as ValidateBudgetsResponse };
