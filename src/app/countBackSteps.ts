import type { NavigationState, PartialState } from '@react-navigation/native';

/** How often one can go back from the open screens before the app is left. */
export function countBackSteps(
  state: NavigationState | PartialState<NavigationState> | undefined,
): number {
  // What a link names is no screen yet before its navigator has been drawn.
  if (state?.stale !== false) return 0;
  const { routes, history } = state;
  // Tabs stand side by side: only some of them lie on the way back.
  const visited = history
    ? routes.filter(({ key }) => history.some((entry) => (entry as { key?: string }).key === key))
    : routes;
  return visited.reduce((steps, route) => steps + countBackSteps(route.state), visited.length - 1);
}
