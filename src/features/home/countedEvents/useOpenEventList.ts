import { useNavigation } from '@react-navigation/native';
import type { EventStats } from '@/model/scheduling/event/EventStats';
import { MainNavigatorRoute } from '@/routes/main';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';

/** Gives the way from a figure to the shifts that it counts. */
export function useOpenEventList() {
  const { navigate } = useNavigation();
  const nbOfDays = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  return (filter: EventStats, swapRedirect?: true) => () =>
    navigate(MainNavigatorRoute.DashboardEventList, { filter, nbOfDays, swapRedirect });
}
