import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { budgetEndpoints } from './endpoints';

export class BudgetsApi extends Api<InGroup> {
  keys = { getImpacted: this.keyOf(budgetEndpoints.getImpacted) };

  /** What the shift leaves of each budget that it touches. */
  getImpacted = this.operation(budgetEndpoints.getImpacted);
}

export const useBudgetsApi = () => useGroupApi(BudgetsApi);
