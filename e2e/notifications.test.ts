import type { Page } from '@playwright/test';
import { notificationEndpoints } from '@/features/home/notifications/endpoints';
import { heading } from './elements';
import { expect, test } from './journey';
import { signIn } from './signIn';

const LIST = notificationEndpoints.get;
const SEEN = notificationEndpoints.seenAll;
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const row = (page: Page, name: string) => page.getByRole('button', { name }).first();

test('marks as seen what it has shown, and as read what was opened', async ({ page, journey }) => {
  await page.clock.install();
  await signIn(page, 'Employee');
  await tab(page, 'Notifications, 2').click();
  await expect(row(page, 'Shift changed')).toContainText(/(hours|1 day) ago/);
  await expect(tab(page, 'Notifications, 2')).toBeHidden();
  await page.clock.fastForward('48:00:00');
  await expect(row(page, 'New Shift changed')).toContainText('days ago');

  await row(page, 'Shift changed').dblclick();
  await expect(heading(page, 'Shift')).toBeVisible();
  expect(await page.evaluate(() => String(getSelection())), 'marked words').toBe('');
  await expect.poll(() => journey.requests(notificationEndpoints.read)).toHaveLength(1);
});

test('says why the list does not come, and tries again', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  const goOn = await journey.interrupt(LIST);
  await tab(page, 'Notifications').click();
  await expect(page.getByRole('alert')).toContainText('Out of order');
  expect(await journey.requests(SEEN)).toEqual([]);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await goOn();
  await expect(row(page, 'New schedule')).toBeVisible();
});
