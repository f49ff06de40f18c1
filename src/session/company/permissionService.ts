import { groupEndpoints } from '@/model/account/endpoints';
import { httpClient } from '@/http/httpClients';
import { groupPath } from '@/model/organisation/groupPath';

export const permissionService = {
  /** The signed-in member's roles in the open company. */
  get: async () => httpClient.send(groupEndpoints.getPermissions, { params: await groupPath() }),
};
