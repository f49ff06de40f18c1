import type { Page } from '@playwright/test';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberQualificationEndpoints } from '@/model/organisation/qualifications/endpoints';
import { dismissAlert } from './dismissAlert';
import { heading, press } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { sendElsewhere } from './sendElsewhere';
import { signIn } from './signIn';

const UPDATE = memberEndpoints.update;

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
  await row(page, /^Aïcha Anderson/).hover();
  await page.mouse.wheel(0, 10_000);
  // Rows that are measured meanwhile may move it away from a mouse.
  await page.getByRole('button', { name: 'Load more' }).press('Enter');
  await expect(heading(page, 'B')).toBeVisible();
  await search(page).fill('mathis');
  await expect(row(page, /^Mathis Anderson/)).toBeInViewport();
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

test('the company’s people are asked for anew only once one of them has changed', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await openSettings(page, 'Organizational Structure');
  for (const name of ['Chloé', 'Cloé']) {
    await row(page, /^Chloé Bélanger/).click();
    await row(page, /^First Name/).click();
    await page.getByRole('textbox', { name: 'First Name' }).fill(name);
    await press(page, 'Save');
    await expect(row(page, `First Name ${name}`)).toBeVisible();
    await press(page, 'Back');
  }
  await expect(row(page, /^Cloé Bélanger/)).toBeVisible();
  expect(await journey.requests(memberEndpoints.getAll)).toHaveLength(2);
});

test('a role is given once it is not refused, and the app of whoever holds it follows', async ({
  page,
  journey,
  browser,
}) => {
  await signIn(page, 'Owner');
  await openSettings(page, 'Roles');
  await press(page, 'Add');
  await press(page, 'Add a team manager');
  await search(page).fill('liam');
  await row(page, /^Liam O’Connor/).click();
  await page.getByRole('checkbox', { name: 'Old Port café' }).click();
  await journey.fail(UPDATE, { status: 403 });
  await press(page, 'Save');
  await dismissAlert(page);
  await expect(page.getByRole('checkbox', { name: 'Old Port café' })).toBeChecked();
  await press(page, 'Save');
  await expect(row(page, /^Liam O’Connor Team manager of Old Port café$/)).toBeVisible();

  const liam = await openPhone(browser, journey);
  await signIn(liam, 'Employee');
  await openSettings(liam, 'Roles');
  await expect(row(liam, /^Liam O’Connor Team manager/)).toBeVisible();
  await expect(row(liam, /^Add$/)).toBeHidden();
});

test('a role is changed and taken back, though an answer is lost', async ({
  page,
  journey,
  browser,
}) => {
  // All roles at once: a list takes no press while it scrolls.
  await page.setViewportSize({ width: 390, height: 1200 });
  await signIn(page, 'Owner');
  await openSettings(page, 'Roles');
  const genevieve = row(page, /^Geneviève Tremblay Team manager/);
  await genevieve.click();
  await page.getByRole('checkbox', { name: 'Station kiosk' }).click();
  await sendElsewhere(
    page,
    journey,
    memberEndpoints.update,
    { memberId: 'lafleur-genevieve' },
    { managedTeamIds: ['team-bakery', 'team-old-port'] },
  );
  await press(page, 'Save');
  await press(page, 'Roles');
  await expect(genevieve).toHaveText(/of Bakery, Old Port café, Station kiosk$/);

  await genevieve.click();
  const revoke = async () => {
    await press(page, 'Revoke manager');
    await press(page, 'Confirm');
  };
  await journey.drop(UPDATE, { hasActed: true });
  const answer = await journey.hold(UPDATE);
  await revoke();
  await expect(row(page, /^Save$/), 'it would give the role back').toBeHidden();
  await answer();
  await dismissAlert(page);
  await revoke();
  await expect(heading(page, 'Roles')).toBeVisible();
  await expect(genevieve).toBeHidden();
  expect(await journey.requests(UPDATE), 'the lost answer counts').toHaveLength(3);

  const phone = await openPhone(browser, journey);
  await signIn(phone, 'Team manager');
  await openSettings(phone, 'All colleagues');
  await expect(row(phone, /^Chloé Bélanger/)).toBeVisible();
});

test('nobody becomes an administrator by a touch in the list, or twice', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await openSettings(page, 'Roles');
  await press(page, 'Add');
  await press(page, 'Add an administrator');
  await row(page, /^Chloé Bélanger/).click();
  await press(page, 'Cancel');
  await row(page, /^Chloé Bélanger/).click();
  await journey.fail(UPDATE, { status: 500 });
  await press(page, 'Confirm');
  await dismissAlert(page);
  await row(page, /^Chloé Bélanger/).click();
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(row(page, /^Chloé Bélanger Administrator/)).toBeVisible();
  expect(await journey.requests(UPDATE)).toHaveLength(2);
});

test('a colleague’s qualifications tell until when they count, once they can be had', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await openSettings(page, 'Organizational Structure');
  await row(page, /^Chloé Bélanger/).click();
  const goOn = await journey.interrupt(memberQualificationEndpoints.get);
  await press(page, 'Qualifications');
  await dismissAlert(page);
  await expect(page.getByText('No qualifications')).toBeHidden();
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await goOn();
  await expect(page.getByText('Driving licence')).toBeVisible();
  await expect(page.getByText('N/D')).toHaveCount(1);
});
