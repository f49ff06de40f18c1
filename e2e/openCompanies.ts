import type { Page } from '@playwright/test';
import { press, tab } from './elements';

/** Offers the person's companies, from the settings of the one that is open. */
export async function openCompanies(page: Page, current = 'Lafleur Bakery'): Promise<void> {
  await tab(page, 'Settings').click();
  await press(page, current);
}
