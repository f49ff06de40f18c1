import '@/platform/fetchFonts';
import { registerRootComponent } from 'expo';
import { type ComponentType, createElement, useEffect, useState } from 'react';
import { DEFAULT_CONFIG } from '@/startup/config';
import { startUp } from '@/startup/startUp';
import { startCrashReports } from '@/platform/crashReports';
import { keepTrying } from '@/platform/keepTrying';

async function loadApp(): Promise<ComponentType> {
  await startUp();
  // The app's modules read language, time zone and store as they load: they are required, not imported.
  const { App, prepareFirstScreens } = require('@/app/App') as typeof import('@/app/App');
  await prepareFirstScreens();
  return App;
}

const { env, sentry_dsn } = DEFAULT_CONFIG;
if (env !== 'DEV') startCrashReports(sentry_dsn, env);
const app = keepTrying(loadApp);

/** Not `lazy`: React holds back for 300 ms whatever follows a loading state. */
function Root() {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => void app.then((loaded) => setApp(() => loaded)), []);
  return App ? createElement(App) : null;
}

registerRootComponent(Root);
