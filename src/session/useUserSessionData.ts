import { ofPerson } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useSessionApi } from '@/model/account/SessionApi';
import { sessionQuery } from './sessionAnswer';

/** The person's account with all companies: the session that is open may know only one. */
export function useUserSessionData() {
  const sessionApi = useSessionApi();
  return useRead({
    ...sessionApi.get.query(sessionQuery()),
    meta: ofPerson,
  });
}
