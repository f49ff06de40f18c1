import { httpClient } from './httpClients';
import { Sender } from './Sender';
import { currentGroupId } from './tokenStore';

/** What service objects are made of: they send as whoever is signed in, to the company that is open. */
export const { operation, send } = new Sender(httpClient, async () => ({
  groupId: (await currentGroupId()) ?? '',
}));
