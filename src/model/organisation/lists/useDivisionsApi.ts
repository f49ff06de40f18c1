import { Api } from '@/http/Api';
import { organisationEndpoints } from '../endpoints';
import { type InGroup, useGroupApi } from '../useGroupApi';

class DivisionsApi extends Api<InGroup> {
  keys = { getAll: 'divisions' };

  getAll = this.operation(organisationEndpoints.getDivisions);
}

export const useDivisionsApi = () => useGroupApi(DivisionsApi);
