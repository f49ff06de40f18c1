import { registerRootComponent } from 'expo';
import { createElement, lazy, Suspense } from 'react';
import { startUp } from '@/core/startup/startUp';

// The app's modules read language, time zone and store as they load: they are required, not imported.
const App = lazy(async () => {
  await startUp();
  const { App } = require('@/core/navigation/App') as typeof import('@/core/navigation/App');
  return { default: App };
});

registerRootComponent(() => createElement(Suspense, { fallback: null }, createElement(App)));
