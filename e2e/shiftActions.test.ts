import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { field, press } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { fillLogin } from './signIn';

const APPROVE = eventActionEndpoints.approve;
const PUBLICATION = eventActionEndpoints.updateMarketRequest;
const CANCEL = eventActionEndpoints.cancel;

/** Opens the shift as the owner, and what the menu offers for it. */
async function choose(page: Page, shiftId: string, action: string) {
  const link = { destination: 'EVENT_DETAIL', objectId: shiftId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');
  await press(page, 'Actions');
  const menu = page.getByRole('dialog');
  await menu.getByRole('button', { name: action, exact: true }).first().click();
}

const refuse = (page: Page) => choose(page, findShift('olivia', 'DENY_EVENT'), 'Refuse');

test('keeps the note of a refusal that does not get through', async ({ page, journey }) => {
  await refuse(page);
  await field(page, 'Note').fill('Too many hours');
  await journey.fail(APPROVE, { status: 500 });
  await press(page, 'Yes');
  await expect(page.getByText('Out of order')).toBeVisible();
  await press(page, 'OK');
  await expect(field(page, 'Note')).toHaveValue('Too many hours');
  await press(page, 'Yes');
  await expect(field(page, 'Note')).toBeHidden();
  const body = { isApproved: false, refusalReason: 'Too many hours' };
  expect(await journey.requests(APPROVE)).toMatchObject([{ body }, { body }]);
});

test('refuses once, though the answer is lost on the way', async ({ page, journey }) => {
  await refuse(page);
  await field(page, 'Note').fill('Too many hours');
  await journey.drop(APPROVE, { hasActed: true });
  await press(page, 'Yes');
  await press(page, 'OK');
  await press(page, 'Yes');
  await expect(field(page, 'Note')).toBeHidden();
  expect(await journey.requests(APPROVE)).toHaveLength(1);
});

test('asks no more about a shift whose deletion counted though its answer was lost', async ({
  page,
  journey,
}) => {
  const isSeries = ({ rrule, startsAt }: { rrule?: string; startsAt: number }) =>
    !!rrule && startsAt > Date.now();
  await choose(page, findShift('olivia', 'DELETE_EVENT', isSeries), 'Delete');
  await press(page, 'Yes');
  await page.getByRole('radio', { name: 'This shift only' }).click();
  await journey.drop(eventActionEndpoints.deleteOne, { hasActed: true });
  await press(page, 'Yes');
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('no longer exists');
  await press(page, 'OK');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('offers candidates another wage', async ({ page, journey }) => {
  await choose(page, findShift('olivia', 'EDIT_MARKET_EVENT'), 'Modify the publication');
  await page.getByRole('radio', { name: 'Fixed salary' }).click();
  await press(page, 'Select');
  await expect(page.getByText('The field is required.')).toBeVisible();
  await field(page, 'Fixed salary').fill('18,5');
  // A press beside the sheet drops nothing that was typed.
  await page.mouse.click(5, 5);
  await press(page, 'Select');
  await expect(field(page, 'Fixed salary')).toBeHidden();
  expect(await journey.requests(PUBLICATION)).toMatchObject([{ body: { hourlyWages: [18.5] } }]);
});

test.describe('in another time zone', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('cancels a series until the end of a day where it takes place', async ({
    page,
    journey,
  }) => {
    const soon = DateTime.now().plus({ days: 2 });
    const isSeries = ({ rrule, startsAt }: { rrule?: string; startsAt: number }) =>
      !!rrule && startsAt > +soon;
    await choose(page, findShift('olivia', 'CANCEL_EVENT', isSeries), 'Cancel the shift');
    await press(page, 'Yes');
    await page.getByRole('radio', { name: 'This shift and the following ones' }).click();
    await press(page, 'Until (optional) Select');
    const lastDay = DateTime.now().setZone('America/Toronto').plus({ weeks: 2 });
    const day = page.getByLabel('Date', { exact: true });
    // No day before the shift itself.
    await expect(day).toHaveValue((await day.getAttribute('min')) ?? '');
    await day.fill(lastDay.toISODate() ?? '');
    await press(page, 'Select');
    await press(page, 'Yes');
    await expect
      .poll(() => journey.requests(CANCEL))
      .toMatchObject([{ body: { andTheFollowing: true, toDate: +lastDay.endOf('day') } }]);
  });
});
