import { type PropsWithChildren, use } from 'react';
import { authEndpoints, sessionEndpoints } from '@/core/api/endpoints';
import { AppNetworkingProvider } from '@/core/http/AppNetworkingProvider';
import { httpClient, httpClientNotAuthenticated } from '@/core/http/httpClients';
import { updateTokens } from '@/core/http/tokenStore';
import { SessionContext } from '@/core/session/SessionContext';
import { sessionQuery } from '@/core/session/sessionAnswer';
import { storage } from '@/core/startup/storage';
import { AppLocalizationContextProvider } from '@/model/organisation/formatting/LocalizationContext';

async function signIn() {
  const body = { userName: 'philippa@lafleur.example', password: 'Early-5am', validateMfa: true };
  await updateTokens(await httpClientNotAuthenticated.send(authEndpoints.login, { body }));
  const { groups = [], members = [] } = await httpClient.send(sessionEndpoints.getSession, {
    query: sessionQuery(),
  });
  const [currentGroup] = groups;
  const [currentMember] = members;
  await storage.setString('groupId', currentGroup?._id ?? '');
  await storage.setString('memberId', currentMember?._id ?? '');
  return { currentGroup, currentMember };
}

const session = signIn();

/** For what needs the local service: the large company, already open. */
export const SignedIn = ({ children }: PropsWithChildren) => (
  <AppLocalizationContextProvider>
    <AppNetworkingProvider>
      <SessionContext value={use(session)}>{children}</SessionContext>
    </AppNetworkingProvider>
  </AppLocalizationContextProvider>
);
