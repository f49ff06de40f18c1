import { type PropsWithChildren, use } from 'react';
import { authEndpoints, sessionEndpoints } from '@/model/account/endpoints';
import { AppNetworkingProvider } from '@/http/AppNetworkingProvider';
import { httpClient, httpClientNotAuthenticated } from '@/http/httpClients';
import { updateTokens } from '@/http/tokenStore';
import { SessionContext } from '@/model/account/SessionContext';
import { sessionQuery } from '@/session/sessionAnswer';
import { storage } from '@/startup/storage';
import { AppLocalizationContextProvider } from '@/model/formatting/LocalizationContext';

async function signIn() {
  const body = { userName: 'philippa@lafleur.example', password: 'Early-5am', validateMfa: true };
  await updateTokens(await httpClientNotAuthenticated.send(authEndpoints.login, { body }));
  const { groups = [], members = [] } = await httpClient.send(sessionEndpoints.getSession, {
    query: sessionQuery(),
  });
  const [currentGroup] = groups;
  const [currentMember] = members;
  await storage.setStrings({
    groupId: currentGroup?._id ?? '',
    memberId: currentMember?._id ?? '',
  });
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
