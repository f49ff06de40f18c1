import type { Page } from '@playwright/test';
import { expect } from './journey';

/** Closes the alert, and waits until it no longer holds the focus. Over another dialog it needs its name. */
export async function dismissAlert(page: Page, name?: string): Promise<void> {
  const alert = page.getByRole('dialog', { name });
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
}
