import { lazyScreen } from '@/ui/lazyScreen';

/** What people see first of their company. */
export const LazyDashboardStack = lazyScreen(() => import('./DashboardStack'));
