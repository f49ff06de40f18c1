import { httpClient } from '@/http/httpClients';
import { groupEndpoints } from '@/model/account/endpoints';
import { moduleEndpoints } from './endpoints';

/** Companies by their id: one may not be open yet. */
export const groupService = {
  get: (groupId: string) => httpClient.send(groupEndpoints.get, { params: { groupId } }),
  getModules: (groupId: string) =>
    httpClient.send(moduleEndpoints.getModules, { params: { groupId } }),
  getGroupLogoUrl: (groupId: string) =>
    httpClient.send(groupEndpoints.getLogoUrl, { params: { groupId } }),
};
