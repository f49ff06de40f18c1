/*
 * Checks the dashboard from the outside: what its tiles say, and which days were asked for and how
 * often. A tile's accessible name gives the figure, while the journey's record of requests gives
 * the dates behind it. Delays, failures and a movable clock are set up before signing in, so that
 * the very first requests already meet them. Expected days are reckoned in Toronto's zone, as are
 * those read from the requests.
 */
import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { dashboardEndpoints } from '@/model/scheduling/dashboard/endpoints';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { heading, press } from './elements';
import { type AnyEndpoint, expect, type Journey, test } from './journey';
import { signIn } from './signIn';
import { beginAt, pass } from './time';

const FIGURES = dashboardEndpoints.getData;
const PAST = dashboardEndpoints.getPastData;
const SHIFTS = eventEndpoints.getByStats;

/**
 * The figure comes before the label in the accessible name, so the label is matched at the end. It
 * becomes part of a pattern unescaped.
 */
const tile = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`${name}$`) });

/** The first and the last day that the latest request has asked for. */
async function daysOf(journey: Journey, endpoint: AnyEndpoint) {
  // There must have been a request already: without one, body is undefined and taking it apart
  // throws.
  const { body } = (await journey.requests(endpoint)).at(-1) ?? {};
  const { fromDate, toDate } = body as { fromDate: number; toDate: number };
  return [fromDate, toDate].map((at) =>
    DateTime.fromMillis(at, { zone: 'America/Toronto' }).toISODate(),
  );
}

test('leads from a figure to its shifts, and counts anew once one of them has changed', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  const standby = tile(page, 'Shifts On Standby');
  await expect(standby).toHaveAccessibleName(/^2/);
  await standby.click();
  await expect(heading(page, 'Standby shifts')).toBeVisible();
  await press(page, 'Close');
  await standby.click();
  await press(page, 'Confirm');
  // The list was opened twice, but nothing had changed in between, so one request for each still
  // has to do.
  expect(await journey.requests(FIGURES)).toHaveLength(1);
  expect(await journey.requests(SHIFTS)).toHaveLength(1);

  await press(page, 'Yes');
  await expect(page.getByRole('button', { name: 'Confirm', exact: true })).toBeHidden();
  await press(page, 'Close');
  await expect(standby).toHaveAccessibleName(/^1/);
  expect(await journey.requests(FIGURES)).toHaveLength(2);
});

test('looks further ahead and back, day by day', async ({ page, journey }) => {
  await signIn(page, 'Owner');
  await tile(page, 'Shifts On Standby').click();
  const today = DateTime.local({ zone: 'America/Toronto' });
  // Seven days are added before the month, and the order counts: outside leap years 24 January
  // gives 31 January and then 28 February, while the month first would give 3 March.
  const [week, month] = [{ days: 7 }, { months: 1 }];
  await page.getByRole('button', { name: /^Load until/ }).click();
  await expect
    .poll(() => daysOf(journey, SHIFTS))
    .toEqual([today.toISODate(), today.plus(week).plus(month).toISODate()]);
});

test('shows the other figures at once when some fail or are late', async ({ page, journey }) => {
  const release = await journey.hold(FIGURES);
  // Two failures put the tile out of order; a figure can still appear there because a later
  // attempt is answered.
  await journey.fail(PAST, { status: 500, times: 2 });
  await signIn(page, 'Owner');
  const open = tile(page, 'Open shifts');
  const irregular = tile(page, 'Irregular clocking shifts');
  await expect(irregular.getByRole('img', { name: 'Out of order' })).toBeVisible();
  await expect(irregular).toHaveAccessibleName(/^\d/);
  // Measured while the figure is still held back: its arrival must not move or resize the tile.
  const before = await open.boundingBox();
  await release();
  await expect(open).toHaveAccessibleName(/^\d/);
  expect(await open.boundingBox()).toEqual(before);
});

test('counts from today after a night, or the days that were chosen', async ({ page, journey }) => {
  await page.clock.install();
  await signIn(page, 'Owner');
  await expect(tile(page, 'Open shifts')).toHaveAccessibleName(/^\d/);
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await pass(page, journey, { days: 1 });
  await page.getByRole('tab').first().click();
  // The test's own clock has not moved with the page's, so the day that passed is added here.
  const today = DateTime.local({ zone: 'America/Toronto' }).plus({ days: 1 });
  const inDays = (days: number) => today.plus({ days }).toISODate() ?? '';
  await expect.poll(() => daysOf(journey, FIGURES)).toEqual([inDays(0), inDays(7)]);
  await expect.poll(() => daysOf(journey, PAST)).toEqual([inDays(-7), inDays(0)]);

  await press(page, '7 days');
  await press(page, 'Custom');
  // Once the start has its date, the first button still asking for one is the end.
  for (const date of [inDays(-3), inDays(2)]) {
    await page.getByRole('button', { name: 'Select a date' }).first().click();
    await page.getByLabel('Date', { exact: true }).fill(date);
    await press(page, 'Select');
  }
  await press(page, 'Confirm');
  for (const endpoint of [FIGURES, PAST])
    await expect.poll(() => daysOf(journey, endpoint)).toEqual([inDays(-3), inDays(2)]);
});

test('opens the clock in the hour before work, once', async ({ page, journey }) => {
  const visit = async (...tabs: string[]) => {
    for (const name of tabs) await page.getByRole('tab', { name }).click();
  };
  // The employee begins at half past six.
  await beginAt(page, journey, { weekday: 2, hour: 5, minute: 20 });
  await signIn(page, 'Employee');
  await expect(heading(page, 'Today')).toBeVisible();
  // At 5:20 work is 70 minutes away; a quarter of an hour later it is 55, within the hour.
  await pass(page, journey, { minutes: 15 });
  await visit('Notifications', 'Lafleur Bakery');
  await expect(page.getByRole('timer')).toBeVisible();
  await press(page, 'Close');
  await visit('Notifications', 'Lafleur Bakery');
  // The heading is awaited first, since a timer that has not yet appeared would count as hidden
  // too.
  await expect(heading(page, 'Today')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();
});

for (const [role, first, never] of [
  ['Team manager', 'Shifts to approve', 'View my full schedule'],
  ['Supervisor', 'View my full schedule', 'Shifts to approve'],
] as const)
  test(`has a first screen for each role: ${role}`, async ({ page }) => {
    await signIn(page, role);
    await expect(page.getByRole('button', { name: first })).toBeVisible();
    await expect(page.getByRole('button', { name: never })).toBeHidden();
  });
