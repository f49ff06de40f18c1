import { type ReactNode, Suspense } from 'react';
import { LoadingOverlay } from './display/LoadingOverlay';

/** For a navigator's `screenLayout`: while the code of one screen loads, all around it stays. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<LoadingOverlay />}>{children}</Suspense>
);
