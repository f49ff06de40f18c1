import { lazyScreen } from '@/ui/lazyScreen';

/** Fetched with the first list of shifts, so that it is there when one of them is pressed. */
export const LazyEventDetailScreen = lazyScreen(() => import('./EventDetailScreen'));
