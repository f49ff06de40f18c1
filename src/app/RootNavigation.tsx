import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentType, Suspense, useEffect, useEffectEvent } from 'react';
import { onSessionRefused } from '@/http/authRefresh';
import { AppSessionState, useAppContext } from '@/session/AppContext';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { LazyDashboardStack } from '@/features/home/dashboard/LazyDashboardStack';
import { hasStoredSession } from '@/session/restoreSession';
import { StoredCompany } from '@/session/StoredCompany';
import { useSessionActions } from '@/session/useSessionActions';
import { updateBackSteps } from '@/platform/backButton';
import { InFront } from '@/platform/InFront';
import { LoadingScreen } from '@/ui/display/LoadingScreen';
import { lazyScreen } from '@/ui/lazyScreen';
import { NavigationTheme } from '@/ui/navigationTheme';
import { ActionSheetProvider } from '@/ui/overlay/ActionSheetProvider';
import { useBackButton } from './useBackButton';
import { useDeeplinks } from './useDeeplinks';
import { useIncomingMessages } from './useIncomingMessages';
import { useScreenViews } from './useScreenViews';

// Fetched with the start, as a first visit ends there, but run only when it is shown.
const LoginNavigator = lazyScreen(
  async () =>
    require('@/features/signin/LoginNavigator') as typeof import('@/features/signin/LoginNavigator'),
  { needsOtherTexts: false },
);
const MainNavigator = lazyScreen(() => import('./MainNavigator'));

/** Side by side: on a slow line the first tab would come a second after the others. */
function prepareCompany() {
  void MainNavigator.prepare();
  void LazyDashboardStack.prepare();
}

/** Runs the login's code, so that the first picture shows it; the company's comes with its session. */
export async function prepareFirstScreens(): Promise<void> {
  if (hasStoredSession()) prepareCompany();
  else await LoginNavigator.prepare();
}

/** What fills the window in each state of the session. */
const navigators: Partial<Record<AppSessionState, ComponentType>> = {
  [AppSessionState.NOT_AUTHENTICATED]: LoginNavigator,
  [AppSessionState.NOT_CONNECTED]: lazyScreen(
    () => import('@/features/signin/GroupSelectionScreen'),
  ),
  [AppSessionState.MFA_SETUP]: lazyScreen(() => import('@/features/signin/mfa/MfaSetupScreen')),
  [AppSessionState.MFA_CHOOSE_CHALLENGE]: lazyScreen(
    () => import('@/features/signin/mfa/MfaChooseChallengeScreen'),
  ),
  [AppSessionState.MFA_VALIDATE]: lazyScreen(
    () => import('@/features/signin/mfa/MfaValidateNavigator'),
  ),
  [AppSessionState.CONNECTED]: MainNavigator,
};

const navigation = createNavigationContainerRef<ParamListBase>();

export function RootNavigation() {
  const { sessionState } = useAppContext();
  const groupId = useCurrentGroup()?._id;
  const memberId = useCurrentMember()?._id;
  const { endRefusedSession } = useSessionActions();
  const { rememberRoute, reportRoute } = useScreenViews(navigation);
  const { followLink } = useDeeplinks(navigation);
  useBackButton(navigation);
  useIncomingMessages(navigation);

  const onRefused = useEffectEvent(() => void endRefusedSession());
  useEffect(() => onSessionRefused(() => onRefused()), []);

  const Navigator = navigators[sessionState];
  const loading = <LoadingScreen />;
  return (
    <Suspense fallback={loading}>
      <NavigationContainer
        // Nothing of one company stays when another one opens: neither screens nor their history.
        key={[sessionState, groupId, memberId].join()}
        ref={navigation}
        theme={NavigationTheme}
        documentTitle={{ enabled: false }}
        // No screen has an address: as links, the tabs would open the first screen in a new window.
        linking={{ enabled: false, prefixes: [] }}
        onReady={() => {
          rememberRoute();
          updateBackSteps();
          void followLink();
          // Everybody goes there next.
          prepareCompany();
        }}
        onStateChange={() => {
          reportRoute();
          updateBackSteps();
          void followLink();
        }}
      >
        <StoredCompany loading={loading}>
          <ActionSheetProvider>
            <InFront>{Navigator ? <Navigator /> : loading}</InFront>
          </ActionSheetProvider>
        </StoredCompany>
      </NavigationContainer>
    </Suspense>
  );
}
