import {
  NavigationContainerRefContext,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import {
  NUMBER_OF_MILLISECONDS_PER_HOUR,
  NUMBER_OF_MILLISECONDS_PER_MINUTE,
} from '@/model/time/units';
import { MainNavigatorRoute } from '@/routes/main';
import { useAppState } from '@/ui/useAppState';

/**
 * Opens the clock by itself when the member's next shift begins within the hour: once, unless the app has
 * been left since. The figures need nothing of the kind, as each read asks anew on a return.
 */
export function useDashboardActivation(next: ScheduleEvent | undefined, answeredAt: number): void {
  const navigation = useNavigation();
  const container = use(NavigationContainerRefContext);
  const isFocused = useIsFocused();
  const appState = useAppState();
  const isMobileEnabled = useCurrentGroup()?.clockingSettings?.mobileEnabled;
  const wasOpen = useRef(false);

  // Whoever has opened it by hand has seen it, too.
  useEffect(
    () =>
      container?.addListener('state', () => {
        const isOpen = container.getRootState()?.routes.at(-1)?.name === MainNavigatorRoute.Timer;
        if (isOpen) wasOpen.current = true;
      }),
    [container],
  );

  const openClock = useEffectEvent(() => {
    // Another answer is on its way: after a night this one speaks of yesterday.
    if (Date.now() - answeredAt > NUMBER_OF_MILLISECONDS_PER_MINUTE) return;
    if (wasOpen.current || !isMobileEnabled || !next?.isClockingEnabled) return;
    if (Date.now() > next.startsAt - NUMBER_OF_MILLISECONDS_PER_HOUR)
      navigation.navigate(MainNavigatorRoute.Timer);
  });
  useEffect(() => {
    if (!isFocused) return;
    if (appState === 'active') openClock();
    else if (appState === 'background') wasOpen.current = false;
  }, [isFocused, appState, answeredAt]);
}
