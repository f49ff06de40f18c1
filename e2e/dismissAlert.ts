import type { Page } from '@playwright/test';
import { expect } from './journey';

/** Closes the alert, and waits until it no longer holds the focus. */
export async function dismissAlert(page: Page): Promise<void> {
  const alert = page.getByRole('dialog');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
}
