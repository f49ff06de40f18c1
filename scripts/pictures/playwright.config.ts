import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config';

/** As the journeys, but what it leaves behind are the pictures of README.md. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testIgnore: [],
  testMatch: 'takePictures.ts',
  webServer: [journeys.webServer ?? []].flat().map((server) => ({ ...server, cwd: process.cwd() })),
});
