import type { Api } from '@/http/Api';
import { type ApiClass, useApi } from '@/http/useApi';
import { useGroupId } from './useGroupId';

/** What an API class of one company knows. */
export type InGroup = { groupId: string };

/** An API class of the open company; some need more ids. */
export function useGroupApi<A extends Api<InGroup>>(type: ApiClass<A, InGroup>): A;
export function useGroupApi<A extends Api<InGroup & Ids>, Ids extends object>(
  type: ApiClass<A, InGroup & Ids>,
  ids: Ids,
): A;
export function useGroupApi(type: ApiClass<Api<InGroup>, InGroup>, ids?: object): Api<InGroup> {
  return useApi(type, { groupId: useGroupId(), ...ids });
}
