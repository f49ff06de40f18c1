import type { Page } from '@playwright/test';
import { requestEndpoints } from '@/features/availability/approval/endpoints';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';
import type { Role } from '../service/data/people';
import { comeBack } from './comeBack';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, tab } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const DECIDE = availabilityEndpoints.decideWeekDayAvailability;
const LIST = requestEndpoints.getAvailability;

async function openSummer(page: Page, role: Role) {
  await signIn(page, role);
  await page.getByRole('button', { name: /Availability to approve/ }).click();
  await page.getByRole('button', { name: /After the exams/ }).click();
  await expect(heading(page, 'Regular availability')).toBeVisible();
}

test('of two managers one refuses, and the other sees it in place of deciding again', async ({
  page: olivia,
  journey,
  browser,
}) => {
  await openSummer(olivia, 'Owner');
  const andres = await openPhone(browser, journey);
  await openSummer(andres, 'Administrator');

  await press(andres, 'Deny');
  await field(andres, 'Deny reason').fill('Summer is our busiest time');
  await journey.fail(DECIDE, { status: 500 });
  await press(andres, 'OK');
  await dismissAlert(andres, 'Alert');
  await expect(field(andres, 'Deny reason')).toHaveValue('Summer is our busiest time');
  await press(olivia, 'Approve');
  await journey.drop(DECIDE, { hasActed: true });
  await press(andres, 'OK');
  await dismissAlert(andres, 'Alert');
  await expect(field(andres, 'Deny reason'), 'it counts all the same').toBeHidden();
  await press(andres, 'Back');
  await expect(tab(andres, 'Declined (3)')).toBeVisible();
  await expect(andres.getByText('After the exams')).toBeHidden();

  await comeBack(olivia);
  await expect(olivia.getByText('Summer is our busiest time')).toBeVisible();
  await expect(olivia.getByRole('dialog')).toBeHidden();
  await expect(olivia.getByRole('button', { name: 'Approve' })).toBeHidden();
  expect(await journey.requests(DECIDE)).toHaveLength(2);
});

test('a search is asked once, and what is approved leaves the list', async ({ page, journey }) => {
  await openSummer(page, 'Owner');
  await press(page, 'Approve');
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(tab(page, 'Pending (2)')).toBeVisible();
  expect(await journey.requests(DECIDE)).toHaveLength(1);

  await page.getByRole('searchbox').filter({ visible: true }).pressSequentially('samira');
  await expect(tab(page, 'Pending (1)')).toBeVisible();
  const searches = (await journey.requests(LIST)).map(({ body }) => (body as { q: string }).q);
  expect(searches.filter(Boolean)).toEqual(['samira']);
});
