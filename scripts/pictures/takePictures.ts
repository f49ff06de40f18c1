/*
 * Signs in to the web app at a fixed time of the week and saves its screens as PNG files in
 * pictures/. Each test waits for texts that belong to the finished screen before it calls `take`,
 * so that no half-loaded page is kept.
 */
import type { Page } from '@playwright/test';
import { tab } from '../../e2e/elements';
import { expect, test } from '../../e2e/journey';
import { signIn } from '../../e2e/signIn';
import { beginAt } from '../../e2e/time';

test.use({ viewport: { width: 390, height: 780 } });

async function take(page: Page, name: string) {
  // Hidden progress bars do not count: only a visible one holds the picture back.
  await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
  await page.screenshot({ path: `pictures/${name}.png`, animations: 'disabled' });
}

test('home', async ({ page, journey }) => {
  await beginAt(page, journey, { weekday: 2, hour: 5 });
  await signIn(page, 'Employee');
  await expect(page.getByRole('button', { name: /^6:30 - 14:30.*Starts in/ })).toBeVisible();
  await expect(page.getByText('Summer party')).toBeVisible();
  await take(page, 'home');
});

test('schedule and shift', async ({ page, journey }) => {
  await beginAt(page, journey, { weekday: 2, hour: 9 });
  await signIn(page, 'Owner');
  await tab(page, 'Schedule').click();
  const shift = page.getByRole('button', { name: /^5:00 - 13:00.*Chloé/ });
  await expect(shift).toBeVisible();
  await take(page, 'schedule');
  // The list must be photographed before this click leaves it.
  await shift.click();
  await expect(page.getByText('5:00 - 13:00 (8h)')).toBeVisible();
  await take(page, 'shift');
});
