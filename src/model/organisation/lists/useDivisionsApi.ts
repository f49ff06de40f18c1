/*
 * Binds the request that lists the divisions to the group; `useDivisions` reads through it.
 */
import { Api } from '@/http/Api';
import { organisationEndpoints } from '../endpoints';
import { type InGroup, useGroupApi } from '../useGroupApi';

class DivisionsApi extends Api<InGroup> {
  getAll = this.operation(organisationEndpoints.getDivisions);
}

export const useDivisionsApi = () => useGroupApi(DivisionsApi);
