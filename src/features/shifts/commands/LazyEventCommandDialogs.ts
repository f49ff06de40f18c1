import { lazyScreen } from '@/ui/lazyScreen';

/** Fetched with the first button that may need them, not at the start. */
export const LazyEventCommandDialogs = lazyScreen(() => import('./EventCommandDialogs'));
