import { type ReactElement, Suspense } from 'react';
import { InFront } from '@/platform/InFront';
import { LoadingScreen } from './display/LoadingScreen';
import { ErrorBoundary } from './ErrorBoundary';

interface Props {
  children: ReactElement;
  navigation: { getState: () => { type: string }; canGoBack: () => boolean; goBack: () => void };
}

/** For a navigator's `screenLayout`: while one screen's code loads, or fails, all around it stays. */
export function screenLayout({ children, navigation }: Props) {
  const isAbove = navigation.getState().type === 'stack' && navigation.canGoBack();
  return (
    <InFront>
      <ErrorBoundary onClose={isAbove ? navigation.goBack : undefined}>
        <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
      </ErrorBoundary>
    </InFront>
  );
}
