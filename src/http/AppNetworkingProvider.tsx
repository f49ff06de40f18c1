import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { ApiProvider, HttpClientProvider } from './ApiContext';
import { NetworkingInterceptors } from './NetworkingInterceptors';
import { queryClient } from './queryClient';

export function AppNetworkingProvider({ children }: PropsWithChildren) {
  return (
    <ApiProvider>
      <HttpClientProvider>
        <QueryClientProvider client={queryClient}>
          <NetworkingInterceptors />
          {children}
        </QueryClientProvider>
      </HttpClientProvider>
    </ApiProvider>
  );
}
