/*
 * Holds a budget in two shapes: with the ids of its teams, skills, locations and alerted members,
 * and joined with the records behind those ids. GetBudgetsResponse carries the first shape beside
 * its side lists, and budgetsRelationsMapper builds the second from it. Instants stay numbers in
 * the fields and become a DateTime when a getter is read.
 */
import type { DateTime } from 'luxon';
import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSideLists } from '@/model/organisation/SimplifiedSideLists';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { toDateTime } from '@/model/time/instants';
import type { BudgetType } from './ValidateBudget';

export enum BudgetStatus {
  ACTIVE = 'active',
  INACTIVE = 'inactive',
}

export enum BudgetFrequency {
  WEEK = 'week',
}

/** Who is told when a budget is exceeded. */
export class BudgetAlert {
  adminMemberId?: string;
  supervisorMemberId?: string;
}

export class BudgetAlertWithRelations extends BudgetAlert {
  adminMember?: SimplifiedMember;
  supervisorMember?: SimplifiedMember;
}

/** A limit to the work that teams, positions and locations may plan. */
export class Budget extends LocalizedEntity {
  static nested = { alert: BudgetAlert };

  _id!: string;
  type!: BudgetType;
  status!: BudgetStatus;
  /**
   * This default survives deserialization when the JSON has no frequency, so such a budget reads
   * as weekly.
   */
  frequency = BudgetFrequency.WEEK;
  alert?: BudgetAlert;
  effectiveFrom?: number;
  effectiveTo?: number;
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
  createdAt?: number;

  get createdAtDateTime(): DateTime | undefined {
    return toDateTime(this.createdAt);
  }

  get effectiveFromDateTime(): DateTime | undefined {
    return toDateTime(this.effectiveFrom);
  }

  get effectiveToDateTime(): DateTime | undefined {
    return toDateTime(this.effectiveTo);
  }

  /**
   * False when the status is missing, as is isInactive, so neither is simply the opposite of the
   * other.
   */
  get isActive(): boolean {
    return this.status === BudgetStatus.ACTIVE;
  }

  get isInactive(): boolean {
    return this.status === BudgetStatus.INACTIVE;
  }
}

export class BudgetWithRelations extends Budget {
  teams?: SimplifiedTeam[];
  skills?: SimplifiedSkill[];
  locations?: SimplifiedLocation[];
  alertWithRelations?: BudgetAlertWithRelations;
}

export class GetBudgetsResponse extends SimplifiedSideLists {
  /**
   * Redefining the map hides the inherited one, so its entries are spread in; without them the
   * side lists would lose their classes.
   */
  static override nested = { ...SimplifiedSideLists.nested, budgets: Budget };

  budgets: Budget[] = [];
}
