import type { Page } from '@playwright/test';
import en from '@/i18n/locales/en/login.json';
import es from '@/i18n/locales/es/login.json';
import fr from '@/i18n/locales/fr/login.json';
import { accounts } from '../service/accounts';
import type { Role } from '../service/data/people';

const texts: Record<string, typeof en> = { en, es, fr };

/** Opens the app and signs in as `npm start` offers it, in the language of the test. */
export async function signIn(page: Page, role: Role, password?: string): Promise<void> {
  await page.goto('/');
  await fillLogin(page, role, password);
}

/**
 * Over the first screen of somebody at work the clock opens by itself. Only a journey that has set the
 * time is about that; the others would have to close it first.
 */
export async function keepClockClosed(page: Page): Promise<void> {
  const time = await page.evaluate(() => Date.now());
  if (Math.abs(time - Date.now()) < 60_000)
    await page
      .context()
      .route('**/events/home?*', (route) => route.fulfill({ json: { events: [] } }));
}

/** Signs in on the login screen that is open, and ends with the answer. */
export async function fillLogin(page: Page, role: Role, password?: string): Promise<void> {
  const language = await page.evaluate(() => navigator.language.slice(0, 2));
  await keepClockClosed(page);
  const { fieldUsername, fieldPassword, buttonConnexion } = texts[language] ?? en;
  const account = accounts.find((one) => one.role === role);
  await page.getByLabel(fieldUsername).fill(account?.userName ?? '');
  await page.getByLabel(fieldPassword, { exact: true }).fill(password ?? account?.password ?? '');
  const logIn = page.getByRole('button', { name: buttonConnexion, exact: true });
  await logIn.click();
  await logIn.and(page.locator('[aria-busy=true]')).waitFor({ state: 'hidden' });
}
