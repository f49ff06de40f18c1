import { registerRootComponent } from 'expo';
import { createElement, Suspense } from 'react';
import { startUp } from '@/core/startup/startUp';
import { lazyScreen } from '@/ui/lazyScreen';

// The app's modules read language, time zone and store as they load: they are required, not imported.
const App = lazyScreen(async () => {
  await startUp();
  const { App, prepareFirstScreens } =
    require('@/core/navigation/App') as typeof import('@/core/navigation/App');
  await prepareFirstScreens();
  return { default: App };
});

registerRootComponent(() => createElement(Suspense, { fallback: null }, createElement(App)));
