import { httpClient } from '@/http/httpClients';
import { Sender } from '@/http/Sender';
import { groupEndpoints } from '@/model/account/endpoints';
import { moduleEndpoints } from './endpoints';

const { operation } = new Sender(httpClient, () => ({}));

/** Companies by their id: one may not be open yet. */
export const groupService = {
  get: operation(groupEndpoints.get),
  getModules: operation(moduleEndpoints.getModules),
  getGroupLogoUrl: operation(groupEndpoints.getLogoUrl),
};
