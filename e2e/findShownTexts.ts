import type { Page } from '@playwright/test';

const SHOWN = ':not(body > [role=status], dialog > [role=status])';

/** For a moment the page also holds what screen readers are told: texts are looked for where people see them. */
export function findShownTexts(page: Page): Page {
  const find = page.getByText.bind(page);
  page.getByText = (...given) => find(...given).and(page.locator(SHOWN));
  return page;
}
