/*
 * Offers the budget endpoints as methods for one group, which useGroupApi supplies, so callers
 * pass just the budget id and the body.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import type { BudgetStatus } from './Budget';
import { budgetEndpoints } from './endpoints';

export class BudgetsApi extends Api<InGroup> {
  get = this.operation(budgetEndpoints.get);
  /** What the shift leaves of each budget that it touches. */
  getImpacted = this.operation(budgetEndpoints.getImpacted);
  validate = this.operation(budgetEndpoints.validate);
  create = this.operation(budgetEndpoints.create);
  update = this.operation(budgetEndpoints.update);
  /**
   * Sends a body with the status alone, which the endpoint's Partial type permits; no other field
   * of the budget is needed.
   */
  updateStatus = (budgetId: string, status: BudgetStatus) => this.update(budgetId, { status });
  delete = this.operation(budgetEndpoints.deleteOne);
}

export const useBudgetsApi = () => useGroupApi(BudgetsApi);
