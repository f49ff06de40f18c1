/*
 * Ties the account endpoints to the HTTP client and the API address of the surrounding context, so
 * that a component passes plain arguments and gets the promise of the answer.
 */
import { useApiContext, useHttpClient } from '@/http/ApiContext';
import { accountEndpoints, type CreateAccountRequest, type PushDevice } from './endpoints';

/** The calls about the signed-in person's own account. */
export function useAccountApi() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  // Nothing here memoizes this object, so don't count on it staying the same between renders.
  return {
    create: (body: CreateAccountRequest) =>
      httpClient.send(accountEndpoints.create, { body }, { baseURL }),
    registerDevice: (pushId: string, deviceOs: PushDevice['deviceOs']) =>
      httpClient.send(accountEndpoints.registerDevice, { body: { pushId, deviceOs } }, { baseURL }),
    unregisterDevice: (pushId: string, deviceOs: PushDevice['deviceOs']) =>
      httpClient.send(
        accountEndpoints.unregisterDevice,
        { body: { pushId, deviceOs } },
        { baseURL },
      ),
    reviewLater: () => httpClient.send(accountEndpoints.reviewLater, {}, { baseURL }),
  };
}
