import { type PropsWithChildren, Suspense } from 'react';
import { LoadingScreen } from '@/ui/display/LoadingScreen';
import { lazyScreen } from '@/ui/lazyScreen';
import { useAppVersionCheck } from './useAppVersionCheck';
import { useReachabilityAlert } from './useReachabilityAlert';

const AppForceUpdateView = lazyScreen(() => import('./AppForceUpdateView'));

/** Stands before the session: a service that is too new for this app may not say who is signed in. */
export function AppVersionGate({ children }: PropsWithChildren) {
  const { needsForceUpdate } = useAppVersionCheck();
  // A start without a network waits for it, too.
  useReachabilityAlert();
  if (!needsForceUpdate) return children;
  return (
    <Suspense fallback={<LoadingScreen />}>
      <AppForceUpdateView />
    </Suspense>
  );
}
