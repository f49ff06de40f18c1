import { lazyScreen } from '@/ui/lazyScreen';

/** Fetched with the hours of the week, so that it is there when they are pressed. */
export const LazyDashboardPlanning = lazyScreen(() => import('./DashboardPlanningNavigator'));
