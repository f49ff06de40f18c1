import { groupEndpoints } from '@/core/api/endpoints';
import { httpClient } from '@/core/http/httpClients';
import { groupPath } from '@/model/organisation/groupPath';

export const permissionService = {
  /** The signed-in member's roles in the open company. */
  get: async () => httpClient.send(groupEndpoints.getPermissions, { params: await groupPath() }),
};
