/*
 * Shows a single gallery page, picked by the address: page=empty&lang=en gives the empty states in
 * English, and without either it is the dialogs in French. The page is loaded and drawn only after
 * startI18n has finished.
 */
import { registerRootComponent } from 'expo';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { createElement, useEffect, useState, type ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { startI18n } from '@/i18n/i18n';

const client = new QueryClient();
const q = new URLSearchParams(location.search);
const pages: Record<string, () => ComponentType> = {
  dialogs: () => require('../gallery/OverlaysPage').OverlaysPage,
  display: () => require('../gallery/DisplayPage').DisplayPage,
  empty: () => require('../gallery/DisplayPage').EmptyStatesPage,
  sheets: () => require('../gallery/SheetsPage').SheetsPage,
};
function Root() {
  const [Page, setPage] = useState<ComponentType>();
  useEffect(() => {
    // React calls a function given to a setter, so the component is wrapped in another to be
    // stored instead of run.
    void startI18n(q.get('lang') ?? 'fr').then(() => setPage(() => pages[q.get('page') ?? 'dialogs']!()));
  }, []);
  return <QueryClientProvider client={client}><SafeAreaProvider>{Page && createElement(Page)}</SafeAreaProvider></QueryClientProvider>;
}
registerRootComponent(Root);
