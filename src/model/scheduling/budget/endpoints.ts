/*
 * Describes the budget calls: method and path, the type of the body and the class that the answer
 * is read into. BudgetsApi turns each entry into a method, with the names in braces filled from
 * the group and the call's arguments. Checking a shift and validating share one answer class, so
 * both results can go through the same mapper.
 */
import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import type { EventPremium } from '../clocking/EventPremium';
import { type Budget, GetBudgetsResponse } from './Budget';
import { GetBudgetsImpactedResponse } from './ValidateBudget';

/** The shift that is being created or changed. */
export type BudgetsImpactedQuery = {
  startsAt: number;
  endsAt: number;
  timeZone: string;
  teamId: string;
  skillId: string;
  locationId?: string;
  /** Who is assigned; nobody for an open shift. */
  memberIds: string[];
  openSlotCount: number;
  isDraft: boolean;
  /**
   * Left out when the shift does not repeat.
   */
  rrule?: string;
  breakPeriodInM: number;
  extraPaidTimeInM: number;
  /**
   * Premiums travel in their JSON form, not as EventPremium instances.
   */
  premiums: Json<EventPremium>[];
};

export const budgetEndpoints = {
  getImpacted: endpoint('POST v1/groups/{groupId}/budgets/impacted', {
    body: type<BudgetsImpactedQuery>(),
    answer: GetBudgetsImpactedResponse,
  }),
  get: endpoint('POST v1/groups/{groupId}/budgets/get', {
    body: type<object>(),
    answer: GetBudgetsResponse,
  }),
  validate: endpoint('POST v1/groups/{groupId}/budgets/validate', {
    body: type<object>(),
    answer: GetBudgetsImpactedResponse,
  }),
  create: endpoint('POST v1/groups/{groupId}/budgets', { body: type<Json<Budget>>() }),
  update: endpoint('PATCH v1/groups/{groupId}/budgets/{budgetId}', {
    body: type<Partial<Json<Budget>>>(),
  }),
  deleteOne: endpoint('DELETE v1/groups/{groupId}/budgets/{budgetId}'),
};
