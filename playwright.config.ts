import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { DEFAULT_CONFIG } from '@/startup/config';
import { ports, serviceUrl, siteUrl } from './e2e/addresses';
import './e2e/sameTime';

const installed = process.env.PATH?.split(delimiter)
  .map((folder: string) => join(folder, 'chromium'))
  .find(existsSync);
const builtFor = new URL(process.env.API_URL ?? DEFAULT_CONFIG.apiUrl);

export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'gallery*/**',
  fullyParallel: true,
  // Most of the time a journey waits for what moves on its page.
  workers: '150%',
  forbidOnly: !!process.env.CI,
  // The longest journeys take a busy machine over a minute.
  timeout: 180_000,
  expect: { timeout: 10_000 },
  use: {
    baseURL: siteUrl,
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
    // Each step's page is kept anyway; pictures of it take a fifth of the time.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? installed,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
        // The built app asks where `npm start` answers; here that leads to the journeys' service.
        `--host-resolver-rules=MAP ${builtFor.host} ${new URL(serviceUrl).host}`,
      ],
    },
  },
  webServer: {
    command: 'node --import tsx --import ./e2e/sameTime.ts service/main.ts',
    env: { ...ports, SITE: process.env.SITE ?? 'dist/web' },
    url: siteUrl,
    gracefulShutdown: { signal: 'SIGTERM', timeout: 2000 },
  },
});
