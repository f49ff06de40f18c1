/*
 * Chooses what fills the window: the update view when the app is too old, otherwise the navigator
 * for the session state. The container is keyed by that state, so each change of it starts with an
 * empty navigation history. The hooks stay outside the container and survive such a change, as
 * does the ref through which screen views are read.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentType, lazy, Suspense, useEffect, useEffectEvent, useRef } from 'react';
import { onSessionRefused } from '@/core/http/authRefresh';
import { AppSessionState, useAppContext } from '@/core/session/AppContext';
import { useSessionActions } from '@/core/session/useSessionActions';
import { reportScreenView } from '@/platform/analytics';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NavigationTheme } from '@/ui/navigationTheme';
import { useAppVersionCheck } from './useAppVersionCheck';
import { useReachabilityAlert } from './useReachabilityAlert';

/**
 * Lazy views are loaded when first rendered; the Suspense below shows the overlay meanwhile.
 */
const AppForceUpdateView = lazy(() => import('./AppForceUpdateView'));

/** What fills the window in each state of the session. */
const navigators: Partial<Record<AppSessionState, ComponentType>> = {
  [AppSessionState.NOT_AUTHENTICATED]: lazy(() => import('@/features/signin/LoginNavigator')),
  [AppSessionState.NOT_CONNECTED]: lazy(() => import('@/features/signin/GroupSelectionScreen')),
  [AppSessionState.CONNECTED]: lazy(() => import('./MainNavigator')),
};

/**
 * Created once for the module, so useScreenViews and the container share the same ref.
 */
const navigation = createNavigationContainerRef<ParamListBase>();

/** Reports each screen that a connected person goes to. */
function useScreenViews(isConnected: boolean) {
  const lastRoute = useRef<string>(undefined);
  const currentRoute = () => navigation.getCurrentRoute()?.name;
  return {
    // A new container starts here: its first route is remembered but not reported.
    onReady: () => {
      lastRoute.current = currentRoute();
    },
    onStateChange: () => {
      const route = currentRoute();
      // A state change can leave the route as it was, for example when only its params change, and
      // that is no new screen.
      if (!route || route === lastRoute.current) return;
      // Remembered even when not connected, so the comparison follows every move.
      lastRoute.current = route;
      if (isConnected) reportScreenView(route);
    },
  };
}

export function RootNavigation() {
  const { sessionState } = useAppContext();
  const { endRefusedSession } = useSessionActions();
  const { needsForceUpdate } = useAppVersionCheck();
  const screenViews = useScreenViews(sessionState === AppSessionState.CONNECTED);
  useReachabilityAlert();

  // The effect event sees the latest endRefusedSession, which lets the effect below subscribe once
  // with no dependencies.
  const onRefused = useEffectEvent(() => void endRefusedSession());
  // What onSessionRefused returns becomes the effect's cleanup.
  useEffect(() => onSessionRefused(() => onRefused()), []);

  // The record is partial: a state without an entry gives undefined here, and the overlay is shown
  // inside the container.
  const Navigator = navigators[sessionState];
  const loading = <LoadingOverlay />;
  return (
    <Suspense fallback={loading}>
      {needsForceUpdate ? (
        <AppForceUpdateView />
      ) : (
        <NavigationContainer
          key={sessionState}
          ref={navigation}
          theme={NavigationTheme}
          documentTitle={{ enabled: false }}
          {...screenViews}
        >
          {Navigator ? <Navigator /> : loading}
        </NavigationContainer>
      )}
    </Suspense>
  );
}
