import { lazyScreen } from '@/ui/lazyScreen';

/** Fetched with the first figures, so that it is there when one of them is pressed. */
export const LazyDashboardEventList = lazyScreen(() => import('./DashboardEventListNavigator'));
