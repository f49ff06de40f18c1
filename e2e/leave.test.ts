import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import type { Role } from '../service/data/people';
import { comeBack } from './comeBack';
import { dismissAlert } from './dismissAlert';
import { field, pick, press, tab } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { fillLogin } from './signIn';

const CREATE = leaveRequestEndpoints.create;
const CHANGE = leaveRequestEndpoints.update;
const DECIDE = leaveRequestEndpoints.updateStatus;
const REASSIGN = eventActionEndpoints.reassign;

async function openList(page: Page, role: Role) {
  const link = { destination: 'LEAVE_REQUESTS', groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, role);
}

async function pickDay(page: Page, tile: RegExp, day: DateTime) {
  await page.getByRole('button', { name: tile }).click();
  await page.getByLabel('Date', { exact: true }).fill(day.toISODate() ?? '');
  await press(page, 'Select');
  // Until then nothing else takes the focus.
  await expect(page.getByRole('dialog')).toBeHidden();
}

test.describe('with a phone in Japan', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('a week off is asked for once, means the same days to the manager, and opens the shifts', async ({
    page: liam,
    journey,
    browser,
  }) => {
    const first = DateTime.local({ zone: 'Asia/Tokyo' }).plus({ days: 7 });
    const last = first.plus({ days: 6 });
    const dates = `from ${first.toLocaleString(DateTime.DATE_FULL)} to ${last.toLocaleString(DateTime.DATE_FULL)}`;

    await openList(liam, 'Employee');
    await expect(tab(liam, 'Pending (1)')).toBeVisible();
    await tab(liam, 'Declined (0)').click();
    const answer = await journey.hold(memberEndpoints.getTimeBanks);
    await liam.getByText('Create leave request').filter({ visible: true }).click();
    await press(liam, 'Save');
    // The only manager needs no choice, as soon as the list has come.
    await expect(liam.getByText('The field is required.')).toHaveCount(1);
    await liam.getByRole('button', { name: /^Type/ }).click();
    await liam.getByRole('radio', { name: 'Vacation' }).click();
    await expect(liam.getByText('Available time: –')).toBeVisible();
    await answer();
    await expect(liam.getByText('Available time: 12 days')).toBeVisible();
    await pickDay(liam, /^From date/, first);
    await pickDay(liam, /^To date/, last);
    await field(liam, 'Reason for the request (optional)').fill('Hanam');

    await journey.drop(CREATE, { hasActed: true });
    await liam.getByRole('button', { name: 'Save' }).dblclick();
    await dismissAlert(liam, 'Alert');
    await expect(field(liam, 'Reason for the request (optional)')).toHaveValue('Hanam');
    await field(liam, 'Reason for the request (optional)').fill('Hanami');
    await press(liam, 'Save');
    await tab(liam, 'Pending (2)').click();
    await expect(liam.getByText(dates)).toBeVisible();
    expect(await journey.requests(CREATE)).toHaveLength(1);

    const olivia = await openPhone(browser, journey, { timezoneId: 'America/Toronto' });
    await openList(olivia, 'Owner');
    await olivia.getByText(dates).click();
    await expect(olivia.getByText(/shifts? will be converted to/)).toBeVisible();
    await press(olivia, 'Approve');
    await field(olivia, 'Note').fill('Enjoy!');
    await journey.fail(DECIDE, { status: 500 });
    await press(olivia, 'OK');
    await dismissAlert(olivia, 'Alert');
    await expect(field(olivia, 'Note')).toHaveValue('Enjoy!');

    await journey.fail(REASSIGN, { status: 500 });
    await press(olivia, 'OK');
    await dismissAlert(olivia, 'Alert');
    await press(olivia, 'Back');
    await tab(olivia, 'Approved (5)').click();
    await olivia.getByText(dates).click();
    await expect(olivia.getByText(/shifts? will be converted to/)).toBeVisible();
    await press(olivia, 'Reassign');
    await expect(olivia.getByText('Enjoy!')).toBeHidden();
    await olivia.getByText(dates).click();
    await expect(olivia.getByText('Enjoy!')).toBeVisible();
    await expect(olivia.getByRole('button', { name: 'Reassign' })).toBeHidden();
    expect(await journey.requests(DECIDE)).toHaveLength(2);
    expect(await journey.requests(REASSIGN)).toHaveLength(2);
  });

  test('a morning off has the hours of the company, and belongs to whom it was meant for', async ({
    page,
    journey,
  }) => {
    await openList(page, 'Owner');
    await press(page, 'Create leave request');
    await page.getByRole('button', { name: /^Type/ }).click();
    await pick(page, 'Vacation');
    for (const [tile, time] of [
      ['Start time', '08:00'],
      ['End time', '12:00'],
    ] as const) {
      await page.getByRole('checkbox', { name: 'Specify time', checked: false }).first().click();
      await page.getByRole('button', { name: tile }).click();
      await page.getByLabel('Time', { exact: true }).fill(time);
      await press(page, 'Select');
      await expect(page.getByRole('dialog')).toBeHidden();
    }
    await journey.drop(CREATE, { hasActed: true });
    await press(page, 'Save');
    await dismissAlert(page);
    await page
      .getByRole('button', { name: /Olivia/ })
      .first()
      .click();
    await page.getByRole('radio', { name: /Liam/ }).click();
    await expect(page.getByRole('button', { name: /Marcus Reid/ })).toBeVisible();
    await page.getByRole('button', { name: /^Type/ }).click();
    await pick(page, 'Vacation');
    await press(page, 'Save');
    await expect(tab(page, 'Pending (4)')).toBeVisible();
    await expect(page.getByText(/^from .*, 8:00 to .*, 12:00$/)).toBeVisible();
    expect(await journey.requests(CREATE)).toHaveLength(1);
  });
});

test('a request is changed once, though the answer was lost, and taken back before it is approved', async ({
  page,
  journey,
  browser,
}) => {
  const olivia = await openPhone(browser, journey);
  await openList(olivia, 'Owner');
  await olivia.getByRole('button', { name: /Liam O’Connor/ }).click();

  await openList(page, 'Employee');
  await page.getByRole('button', { name: /^Vacation/ }).click();
  await press(page, 'Actions');
  await press(page, 'Edit leave request');
  await expect(page.getByRole('button', { name: /^Time to use/ })).toBeVisible();

  await press(olivia, 'Actions');
  await press(olivia, 'Edit leave request');
  // Until then nothing else keeps the focus.
  await expect(olivia.getByRole('button', { name: 'Edit leave request' })).toBeHidden();
  await field(olivia, 'Reason for the request (optional)').fill('Family in Galway');
  await press(olivia, 'Save');
  await press(olivia, 'Approve');
  await field(olivia, 'Note').fill('Enjoy!');

  await page.getByRole('button', { name: /^Time to use/ }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox').fill('2,25');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(dialog).toBeHidden();

  await journey.drop(CHANGE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page);
  await press(page, 'Save');
  await expect(page.getByText('To use: 2.25 days')).toBeVisible();
  await expect(page.getByText('Family in Galway')).toBeVisible();
  expect(await journey.requests(CHANGE)).toHaveLength(2);

  await comeBack(olivia);
  await expect(olivia.getByText('To use: 2.25 days')).toBeVisible();
  await press(olivia, 'OK');
  await expect(olivia.getByText('Somebody else has changed this meanwhile.')).toBeVisible();
  await dismissAlert(olivia, 'Alert');
  await expect(olivia.getByRole('dialog')).toBeHidden();
  expect(await journey.requests(DECIDE), 'she has approved another amount').toHaveLength(0);
  await press(olivia, 'Approve');
  await expect(field(olivia, 'Note')).toHaveValue('Enjoy!');

  await press(page, 'Actions');
  await press(page, 'Delete leave request');
  await press(page, 'Confirm');
  await expect(tab(page, 'Pending (0)')).toBeVisible();

  await press(olivia, 'OK');
  await dismissAlert(olivia, 'Alert');
  await expect(olivia.getByRole('button', { name: 'Approve' })).toBeHidden();
  await expect(olivia.getByText('This no longer exists.')).toBeVisible();
  await expect(olivia.getByRole('button', { name: 'Actions' })).toBeHidden();
  await olivia.getByRole('button', { name: 'Back' }).last().click();
  await expect(tab(olivia, 'Pending (2)')).toBeVisible();
});
