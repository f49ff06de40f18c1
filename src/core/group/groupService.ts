/*
 * Reads a company, its modules and its logo address, with the group id filling the endpoint's
 * path.
 */
import { groupEndpoints } from '@/core/api/endpoints';
import { httpClient } from '@/core/http/httpClients';
import { currentGroupId } from '@/core/http/tokenStore';
import { moduleEndpoints } from './endpoints';

export const groupService = {
  // The stored id is read on each call, so a change of company takes effect without rebuilding the
  // service.
  getCurrent: async () => groupService.get((await currentGroupId()) ?? ''),
  get: (groupId: string) => httpClient.send(groupEndpoints.get, { params: { groupId } }),
  getModules: (groupId: string) =>
    httpClient.send(moduleEndpoints.getModules, { params: { groupId } }),
  getGroupLogoUrl: (groupId: string) =>
    httpClient.send(groupEndpoints.getLogoUrl, { params: { groupId } }),
};
