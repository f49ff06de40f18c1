/*
 * Keeps the name of the last route in a ref and compares it on each call, so moves within one
 * route are not reported again. rememberRoute sets the starting point without a report.
 */
import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useRef } from 'react';
import { AppSessionState, useAppContext } from '@/session/AppContext';
import { reportScreenView } from '@/platform/analytics';

/** Reports each screen that a connected person goes to. */
export function useScreenViews(navigation: NavigationContainerRefWithCurrent<ParamListBase>) {
  const { sessionState } = useAppContext();
  const lastRoute = useRef<string>(undefined);
  const currentRoute = () => navigation.getCurrentRoute()?.name;
  return {
    rememberRoute: () => {
      lastRoute.current = currentRoute();
    },
    reportRoute: () => {
      const route = currentRoute();
      if (!route || route === lastRoute.current) return;
      lastRoute.current = route;
      // The ref has moved on by now even when the session is not connected, so that route is not
      // reported later when the connection comes.
      if (sessionState === AppSessionState.CONNECTED) reportScreenView(route);
    },
  };
}
