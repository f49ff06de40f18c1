import { httpClient } from '@/http/httpClients';
import { organisationEndpoints } from '../endpoints';
import { groupPath } from '../groupPath';

export const locationService = {
  getAll: async () =>
    httpClient.send(organisationEndpoints.getLocations, { params: await groupPath() }),
  getAllSublocations: async () =>
    httpClient.send(organisationEndpoints.getAllSubLocations, { params: await groupPath() }),
  getSublocations: async (locationId: string) =>
    httpClient.send(organisationEndpoints.getSubLocations, {
      params: { ...(await groupPath()), locationId },
    }),
};
