import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import { budgetEndpoints, type BudgetsImpactedQuery } from './endpoints';
import type { GetBudgetsImpactedResponse } from './ValidateBudget';

const budgetsKeys = remember((groupId: string) => ({
  getImpacted: `/v1/groups/${groupId}/budgets/impacted`,
}));

export class BudgetsApi extends Api<{ groupId: string }, ReturnType<typeof budgetsKeys>> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/budgets`;
  }

  /** What the shift leaves of each budget that it touches. */
  getImpacted(body: BudgetsImpactedQuery): Promise<GetBudgetsImpactedResponse> {
    return this.send(budgetEndpoints.getImpacted, { params: this.params, body });
  }
}

export function useBudgetsApi(): BudgetsApi {
  const groupId = useGroupId();
  return useApi(BudgetsApi, { groupId }, budgetsKeys(groupId));
}
