import { type ReactElement, Suspense } from 'react';
import { InFront } from '@/platform/InFront';
import { LoadingScreen } from './display/LoadingScreen';
import { ErrorBoundary } from './ErrorBoundary';

interface Props {
  children: ReactElement;
  navigation: { getState: () => { type: string }; canGoBack: () => boolean; goBack: () => void };
}

const layoutWith =
  (loading: ReactElement) =>
  ({ children, navigation }: Props) => {
    const isAbove = navigation.getState().type === 'stack' && navigation.canGoBack();
    return (
      <InFront>
        <ErrorBoundary onClose={isAbove ? navigation.goBack : undefined}>
          <Suspense fallback={loading}>{children}</Suspense>
        </ErrorBoundary>
      </InFront>
    );
  };

/** For a navigator's `screenLayout`: while one screen's code loads, or fails, all around it stays. */
export const screenLayout = layoutWith(<LoadingScreen />);

/** The same for screens that bring a dark bar of their own. */
export const barredScreenLayout = layoutWith(<LoadingScreen hasBar />);
