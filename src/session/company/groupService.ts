import { groupEndpoints } from '@/model/account/endpoints';
import { httpClient } from '@/http/httpClients';
import { groupPath } from '@/model/organisation/groupPath';
import { moduleEndpoints } from './endpoints';

export const groupService = {
  getCurrent: async () => httpClient.send(groupEndpoints.get, { params: await groupPath() }),
  get: (groupId: string) => httpClient.send(groupEndpoints.get, { params: { groupId } }),
  getModules: (groupId: string) =>
    httpClient.send(moduleEndpoints.getModules, { params: { groupId } }),
  getGroupLogoUrl: (groupId: string) =>
    httpClient.send(groupEndpoints.getLogoUrl, { params: { groupId } }),
};
