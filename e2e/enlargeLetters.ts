import type { Page } from '@playwright/test';

/** Twice as large, as with the browser's own setting: from the first line of the page on. */
export const enlargeLetters = (page: Page): Promise<unknown> =>
  page.addInitScript(() => {
    const enlarge = () => document.documentElement?.style.setProperty('font-size', '200%');
    enlarge();
    new MutationObserver(enlarge).observe(document, { childList: true });
  });
