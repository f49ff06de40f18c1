/*
 * Joins budgets with the records whose ids they hold. The two list methods index those records by
 * id once and pass the indexes on to the single-budget methods, so the lists are not indexed again
 * for each budget. Results are new objects and the mapper keeps no state, which is why one
 * instance can be shared.
 */
import { type ById, findById, indexById } from '@/model/collections/collections';
import { findTargets } from '@/model/organisation/findTargets';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import {
  type Budget,
  type BudgetAlert,
  BudgetAlertWithRelations,
  BudgetWithRelations,
} from './Budget';
import { type ValidateBudget, ValidateBudgetWithRelations } from './ValidateBudget';

export class BudgetsRelationsMapper {
  mapBudgetsWithRelations(
    budgets: readonly Budget[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
    members?: readonly SimplifiedMember[],
  ): BudgetWithRelations[] {
    // The indexes come back in the order of the arguments and are spread into parameters below, so
    // this order must match that of mapBudgetWithRelations.
    const indexes = indexById(teams, skills, locations, members);
    return budgets.map((budget) => this.mapBudgetWithRelations(budget, ...indexes));
  }

  mapBudgetWithRelations(
    budget: Budget,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
    members: ById<SimplifiedMember>,
  ): BudgetWithRelations {
    // Later sources win, so the joined fields come last. Object.assign copies own fields, not
    // prototype getters; the new instance is what gives the result isActive and the DateTime
    // getters. The copy is shallow: id arrays and alert are shared with the source budget.
    return Object.assign(new BudgetWithRelations(), budget, {
      ...findTargets(budget, teams, skills, locations),
      alertWithRelations: budget.alert && joinAlert(budget.alert, members),
    });
  }

  mapValidateBudgetsWithRelations(
    budgets: readonly ValidateBudget[],
    teams?: readonly SimplifiedTeam[],
    skills?: readonly SimplifiedSkill[],
    locations?: readonly SimplifiedLocation[],
  ): ValidateBudgetWithRelations[] {
    const indexes = indexById(teams, skills, locations);
    return budgets.map((budget) => this.mapValidateBudgetWithRelations(budget, ...indexes));
  }

  mapValidateBudgetWithRelations(
    budget: ValidateBudget,
    teams: ById<SimplifiedTeam>,
    skills: ById<SimplifiedSkill>,
    locations: ById<SimplifiedLocation>,
  ): ValidateBudgetWithRelations {
    const targets = findTargets(budget, teams, skills, locations);
    return Object.assign(new ValidateBudgetWithRelations(), budget, targets);
  }
}

/**
 * Keeps both ids next to the members found, so an id without a matching member can still be told
 * from an alert that names nobody.
 */
function joinAlert(alert: BudgetAlert, members: ById<SimplifiedMember>): BudgetAlertWithRelations {
  return Object.assign(new BudgetAlertWithRelations(), alert, {
    adminMember: findById(members, alert.adminMemberId),
    supervisorMember: findById(members, alert.supervisorMemberId),
  });
}

export const budgetsRelationsMapper = new BudgetsRelationsMapper();
