import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { findShownTexts } from './findShownTexts';
import type { Journey } from './journey';
import { setBrowserClock } from './sameTime';

/** Somebody else on a phone of their own. */
export async function openPhone(
  browser: Browser,
  journey: Journey,
  options: BrowserContextOptions = {},
): Promise<Page> {
  const context = await browser.newContext({
    ...options,
    extraHTTPHeaders: { 'X-Journey': journey.id },
  });
  await setBrowserClock(context);
  return findShownTexts(await context.newPage());
}
