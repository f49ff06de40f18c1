import { httpClient } from '@/http/httpClients';
import { organisationEndpoints } from '../endpoints';
import { groupPath } from '../groupPath';

export const teamService = {
  getAll: async () =>
    httpClient.send(organisationEndpoints.getTeams, { params: await groupPath() }),
};
