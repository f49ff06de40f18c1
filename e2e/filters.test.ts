/*
 * Covers two subjects: filters, from the sheet through the schedule to what is stored for the next
 * visit, and recurring shifts that are dismissed or renewed. Saving is checked by reloading the
 * page and by counting requests, since the screen alone could show a choice that was never stored.
 * The helpers find things by role and name, and openSunday takes a freshly loaded page to a day
 * that still lies ahead.
 */
import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { organisationEndpoints } from '@/model/organisation/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { workspaceEndpoints } from '@/session/company/endpoints';
import { siteUrl } from './addresses';
import { dismissAlert } from './dismissAlert';
import { heading, press } from './elements';
import { expect, test } from './journey';
import { signIn } from './signIn';

const SAVE = workspaceEndpoints.update;
const EXTEND = eventActionEndpoints.extend;
const EXTEND_ALL = eventActionEndpoints.extendAll;
const PEOPLE = memberEndpoints.getAll;

const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
/**
 * Matches part of the name, so a tab is still found when a count has been added to it, as in
 * "Employees, 99+".
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const card = (page: Page, name: string) => page.getByRole('button', { name });

async function openSunday(page: Page) {
  await tab(page, 'Schedule').click();
  await press(page, 'Next');
  const today = DateTime.local({ zone: 'America/Toronto' });
  // Luxon counts Monday as 1 and Sunday as 7. From Monday this adds 6 days, from Saturday 1 and
  // from Sunday 7, so the result is later than today, in the week that Next has opened.
  const sunday = today.plus({ days: 7 - (today.weekday % 7) });
  await card(page, sunday.toLocaleString(DateTime.DATE_HUGE, { locale: 'en' })).click();
}

test('narrows the schedule, tomorrow too, though the service fails once', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await openSunday(page);
  await expect(card(page, 'Emma Wilson')).toBeVisible();
  await press(page, 'Filters');
  await box(page, 'Bakery').click();
  await journey.fail(SAVE, { status: 500 });
  await page.getByRole('button', { name: 'Apply' }).dblclick();
  await expect(card(page, 'Emma Wilson')).toBeHidden();
  await expect(card(page, 'Inès Caron').first()).toBeVisible();
  // The save that failed and its repetition; the second press of the double one must add none.
  await expect.poll(async () => (await journey.requests(SAVE)).length).toBe(2);

  await page.reload();
  await openSunday(page);
  // After the reload, the number in the name can only come from what was stored.
  await press(page, 'Filters, 1');
  await expect(box(page, 'Bakery')).toBeChecked();
  await press(page, 'Reset filter');
  await page.getByRole('button', { name: 'Close' }).dblclick();
  // Closing saves the reset, once for both presses.
  await expect.poll(async () => (await journey.requests(SAVE)).length).toBe(3);
  await page.reload();
  await openSunday(page);
  await expect(card(page, 'Emma Wilson')).toBeVisible();
});

test('selects and finds many people, none of whom counts as removed', async ({ page, journey }) => {
  await signIn(page, 'In a large company');
  await tab(page, 'Schedule').click();
  await press(page, 'Filters');
  await box(page, 'All teams').click();
  await tab(page, 'Employees').click();
  // Typed without the accent, it still has to find the name that has one.
  await page.getByRole('searchbox').filter({ visible: true }).fill('zoe');
  await expect(box(page, /^Zoé Anderson/)).toBeVisible();
  await page.getByRole('searchbox').filter({ visible: true }).fill('an');
  await box(page, /^Associated/).click();
  await expect(tab(page, 'Employees, 99+')).toBeVisible();
  await press(page, 'Apply');

  const asked = (await journey.requests(PEOPLE)).length;
  await press(page, 'Filters, 99+');
  // So many people take several requests: at least four more have to go out before the sheet is
  // judged.
  await expect.poll(async () => (await journey.requests(PEOPLE)).length).toBeGreaterThan(asked + 3);
  await tab(page, 'Types').click();
  // Awaited first, for an alert is also hidden while the sheet is not ready.
  await expect(box(page, 'Drafts')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('tells what was removed, once that is certain', async ({ page, journey }) => {
  const stored = { _id: 'stored', globalFilters: { teamIds: ['team-gone', 'team-station'] } };
  // The page reads this from another origin with credentials, and a browser then accepts the
  // answer only if the page's origin is named; a star would not do.
  await page.route('**/workspaces/**', (route) =>
    route.fulfill({
      json: stored,
      headers: {
        'Access-Control-Allow-Origin': siteUrl,
        'Access-Control-Allow-Credentials': 'true',
      },
    }),
  );
  await signIn(page, 'Owner');
  await journey.fail(organisationEndpoints.getTeams, { status: 500, times: 2 });
  await press(page, 'Filters, 2');
  await expect(page.getByRole('button', { name: 'Refresh' }).last()).toBeVisible();
  // Nobody presses Refresh: the message has to come by itself when a later attempt is answered.
  // While the teams are unknown, none can be called removed.
  await expect(page.getByRole('alert')).toContainText('has been removed');
  await press(page, 'Reset');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(box(page, 'Station kiosk')).not.toBeChecked();
});

test('lets a series end and renews another, once though the answer is lost', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await press(page, '7 days');
  await press(page, '14 days');
  await card(page, 'Recurring shifts ending soon').click();
  await page.getByRole('button', { name: 'Dismiss: Jean-Philippe' }).click();
  await press(page, 'Confirm');
  await expect(page.getByText('Jean-Philippe')).toBeHidden();

  await page.getByRole('button', { name: 'Renew: Noah Weber' }).click();
  await expect(card(page, 'Renew until')).toBeVisible();
  await journey.drop(EXTEND, { hasActed: true });
  await press(page, 'Renew');
  await dismissAlert(page);
  await press(page, 'Renew');
  await expect(heading(page, 'Recurring shifts')).toBeVisible();
  // The repetition goes out as a second request and has to lead back to the list like a first one.
  expect(await journey.requests(EXTEND)).toHaveLength(2);
});

test('renews all series once though the answer is lost', async ({ page, journey }) => {
  await signIn(page, 'Owner');
  await press(page, '7 days');
  // They end within these days also when they have gone on.
  await press(page, '90 days');
  await card(page, 'Recurring shifts ending soon').click();
  const end = page.getByText(/ until /).first();
  const before = (await end.textContent()) ?? '';
  await journey.drop(EXTEND_ALL, { hasActed: true });
  await press(page, 'Renew all');
  await press(page, 'Confirm');
  await dismissAlert(page);
  // No second press here: the list itself has to show another end after the lost answer, and the
  // count stays at one.
  await expect(end, 'the list tells that they go on').not.toHaveText(before);
  expect(await journey.requests(EXTEND_ALL)).toHaveLength(1);
});
