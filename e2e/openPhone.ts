import type { Browser, Page } from '@playwright/test';
import type { Journey } from './journey';

/** Somebody else on a phone of their own. */
export async function openPhone(browser: Browser, journey: Journey): Promise<Page> {
  const context = await browser.newContext({ extraHTTPHeaders: { 'X-Journey': journey.id } });
  return context.newPage();
}
