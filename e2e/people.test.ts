import type { Page } from '@playwright/test';
import { dismissAlert } from './dismissAlert';
import { heading, press } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const UPDATE = 'PATCH v1/groups/{groupId}/members/{memberId}';

const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const search = (page: Page) => page.getByRole('searchbox').filter({ visible: true });

async function openSettings(page: Page, entry: string) {
  await page.getByRole('tab', { name: 'Settings' }).click();
  await press(page, entry);
}

test('one of 2,000 colleagues is found by name and by team', async ({ page }) => {
  await signIn(page, 'In a large company');
  await openSettings(page, 'Organizational Structure');
  await expect(heading(page, 'A')).toBeVisible();
  await search(page).fill('YASMINE zimm');
  await row(page, /^Yasmine Zimmermann/).click();
  await expect(heading(page, "Yasmine's profile")).toBeVisible();
  await press(page, 'Back');
  await expect(search(page)).toHaveValue('YASMINE zimm');
  await expect(page.getByText('Load more')).toBeHidden();

  await page.getByRole('tab', { name: 'Teams' }).click();
  await search(page).fill('quebec');
  await row(page, 'Cheese, Québec City').click();
  await search(page).fill('émily');
  await expect(row(page, /^Emily/).first()).toBeVisible();
  await expect(row(page, /^Amélie/)).toHaveCount(0);
});

test('a role is given, changed and taken back, and its holder’s app follows', async ({
  page: olivia,
  journey,
  browser,
}) => {
  await signIn(olivia, 'Owner');
  await openSettings(olivia, 'Roles');
  await press(olivia, 'Add');
  await press(olivia, 'Add a team manager');
  await search(olivia).fill('liam');
  await row(olivia, /^Liam O’Connor/).click();
  const team = (name: string) => olivia.getByRole('checkbox', { name });
  await team('Old Port café').click();
  await journey.fail(UPDATE, { status: 403 });
  await press(olivia, 'Save');
  await dismissAlert(olivia);
  await expect(team('Old Port café')).toBeChecked();
  await press(olivia, 'Save');
  const liamAsManager = row(olivia, /^Liam O’Connor Team manager/);
  await expect(liamAsManager).toHaveText(/of Old Port café$/);

  const liam = await openPhone(browser, journey);
  await signIn(liam, 'Employee');
  await openSettings(liam, 'Roles');
  await expect(row(liam, /^Liam O’Connor Team manager/)).toBeVisible();
  await expect(row(liam, /^Add$/)).toBeHidden();

  await liamAsManager.click();
  await team('Bakery').click();
  await press(olivia, 'Save');
  await press(olivia, 'Roles');
  await expect(liamAsManager).toHaveText(/of Bakery, Old Port café$/);

  await liamAsManager.click();
  await journey.drop(UPDATE, { hasActed: true });
  for (const isAnswered of [false, true]) {
    await press(olivia, 'Revoke manager');
    await press(olivia, 'Confirm');
    if (!isAnswered) await dismissAlert(olivia);
  }
  await expect(heading(olivia, 'Roles')).toBeVisible();
  await expect(liamAsManager).toBeHidden();
  expect(await journey.requests(UPDATE), 'the lost answer counts').toHaveLength(4);

  await liam.reload();
  await openSettings(liam, 'All colleagues');
  await expect(row(liam, /^Olivia Martin/)).toBeVisible();
});

test('a colleague’s qualifications tell until when they count, once they can be had', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await openSettings(page, 'Organizational Structure');
  await row(page, /^Chloé Bélanger/).click();
  await journey.fail('GET v1/groups/{groupId}/members/{memberId}/qualifications', { status: 500 });
  await press(page, 'Qualifications');
  await dismissAlert(page);
  await expect(page.getByText('No qualifications')).toBeHidden();
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await expect(page.getByText('Driving licence')).toBeVisible();
  await expect(page.getByText('N/D')).toHaveCount(1);
});
