import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { organisationEndpoints } from '../endpoints';
import type { Division } from '../Team';
import { useGroupId } from '../useGroupId';

class DivisionsApi extends Api<{ groupId: string }> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/divisions`;
  }

  getAll(): Promise<Division[]> {
    return this.send(organisationEndpoints.getDivisions, { params: this.params });
  }
}

export const useDivisionsApi = (): DivisionsApi => useApi(DivisionsApi, { groupId: useGroupId() });
