import { groupEndpoints } from '@/core/api/endpoints';
import { httpClient } from '@/core/http/httpClients';
import { currentGroupId } from '@/core/http/tokenStore';

export const permissionService = {
  /** The signed-in member's roles in the open company. */
  get: async () =>
    httpClient.send(groupEndpoints.getPermissions, {
      params: { groupId: (await currentGroupId()) ?? '' },
    }),
};
