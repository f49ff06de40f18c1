import { expect, type Locator, type Page } from '@playwright/test';

export const heading = (page: Page, name: string): Locator =>
  page.getByRole('heading', { name, exact: true });

export const field = (page: Page, name: string): Locator => page.getByRole('textbox', { name });

/** The screens beneath the one that is open may have such a field too. */
export const passwordField = (page: Page): Locator =>
  page.getByLabel('Password', { exact: true }).filter({ visible: true });

export const press = (page: Page, name: string): Promise<void> =>
  page.getByRole('button', { name, exact: true }).click();

/** Chooses one of what a sheet offers. It gives the focus back when it has closed: a press meanwhile is lost. */
export async function pick(page: Page, name: string | RegExp): Promise<void> {
  await page.getByRole('radio', { name }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

export const tab = (page: Page, name: string): Locator =>
  page.getByRole('tab', { name, exact: true });

/** The state of something as its screen shows it: a line for screen readers says the same for a moment. */
export const state = (page: Page, text: string): Locator =>
  page.locator('#root').getByText(text).filter({ visible: true });

/** As long as somebody holds the key down: a browser's lists draw their next rows between two of its strokes. */
export async function hold(page: Page, key: string, strokes: number): Promise<void> {
  for (let stroke = 0; stroke < strokes; stroke++) {
    await page.keyboard.press(key);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
}
