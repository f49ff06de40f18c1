import type { NavigationProp } from '@react-navigation/native';
import { MainNavigatorRoute, type MainParams } from '@/routes/main';
import type { EventDetailParams } from '@/routes/shifts';

/** That of any screen. */
type Navigation = Pick<NavigationProp<MainParams>, 'navigate'> & {
  getState: () => { routeNames: readonly string[] } | undefined;
};

/**
 * Opens a screen of the stack of one shift: above the current one inside that stack, and with the stack
 * from lists and timesheets.
 */
export function openInShift<Screen extends keyof EventDetailParams>(
  navigation: Navigation,
  screen: Screen,
  params: EventDetailParams[Screen],
): void {
  const { routeNames = [] } = navigation.getState() ?? {};
  const navigate = navigation.navigate as (name: string, params: unknown) => void;
  if (routeNames.includes(screen)) navigate(screen, params);
  else navigate(MainNavigatorRoute.EventDetail, { screen, params });
}
