import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { workspaceEndpoints } from '@/session/company/endpoints';
import { heading, press } from './elements';
import { expect, test } from './journey';
import { signIn } from './signIn';

const LIST = eventEndpoints.getAll;
const LEAVE = leaveRequestEndpoints.getAll;
const WORKSPACE = workspaceEndpoints.getCurrent;
const SAVE = workspaceEndpoints.update;
const today = () => DateTime.local({ zone: 'America/Toronto' }).startOf('day');
const day = (page: Page, date: DateTime) =>
  page.getByRole('button', {
    name: date.toLocaleString(DateTime.DATE_HUGE, { locale: 'en' }),
  });

async function openSchedule(page: Page) {
  await signIn(page, 'Owner');
  await page.getByRole('tab', { name: 'Schedule' }).click();
}

test('finds a day week by week, with buttons and by swiping', async ({ page }) => {
  await openSchedule(page);
  // The dashboard beneath has the same note.
  await expect(page.getByText('Cruise ship in the port').last()).toBeVisible();
  await expect(page.getByText('Note from Marcus Reid').last()).toBeVisible();
  const sunday = today().minus({ days: today().weekday % 7 });
  for (let weeks = 0; weeks < 3; weeks++) await press(page, 'Next');
  await day(page, sunday.plus({ weeks: 3 })).click();
  await press(page, 'Today');
  await expect(day(page, today())).toHaveAccessibleName(/, Today\b/);
  await expect(day(page, today())).toHaveAttribute('aria-pressed', 'true');

  await day(page, sunday).hover();
  for (const [way, weeks] of [
    [1, 1],
    [1, 2],
    [-1, 1],
  ] as const) {
    await page.mouse.wheel(way * 390, 0);
    await expect(day(page, sunday.plus({ weeks }))).toBeVisible();
  }
});

test('keeps the keyboard out of the tabs that are covered', async ({ page }) => {
  await openSchedule(page);
  await expect(day(page, today())).toBeVisible();
  const covered = page.getByRole('button', { name: /Open shifts$/, includeHidden: true }).first();
  await covered.focus();
  await expect(covered).not.toBeFocused();
  await page.getByRole('tab').first().click();
  await covered.focus();
  await expect(covered).toBeFocused();
});

test('comes back from a shift to its day', async ({ page }) => {
  await openSchedule(page);
  await press(page, 'Next');
  const monday = day(page, today().plus({ days: 8 - (today().weekday % 7) }));
  await monday.click();
  const shift = page.getByRole('button', { name: /^5:30.*Emma Wilson/ });
  // A list that still scrolls takes no touches.
  await shift.press('Enter');
  await expect(heading(page, 'Replacement')).toBeVisible();
  await press(page, 'Close');
  await expect(monday).toHaveAttribute('aria-selected', 'true');
});

test('lists who wants to be off', async ({ page }) => {
  await openSchedule(page);
  const date = today().plus({ days: 6 });
  // Only from a Sunday it is in the same week.
  if (today().weekday < 7) await press(page, 'Next');
  await day(page, date).click();
  await expect(heading(page, 'Leave requests')).toBeVisible();
  await expect(page.getByText('Unpaid leave')).toBeVisible();
});

test('asks for a day once, when the filters are known', async ({ page, journey }) => {
  await openSchedule(page);
  await expect(heading(page, 'Coworkers')).toBeVisible();
  await press(page, 'Filters');
  await page.getByRole('checkbox', { name: 'Bakery' }).click();
  await press(page, 'Apply');
  await expect.poll(() => journey.requests(SAVE)).toHaveLength(1);
  await expect.poll(() => journey.requests(LIST)).toHaveLength(2);

  const release = await journey.hold(WORKSPACE);
  await page.reload();
  await page.getByRole('tab', { name: 'Schedule' }).click();
  await expect(day(page, today())).toBeVisible();
  await release();
  await expect(heading(page, 'Coworkers')).toBeVisible();
  expect(await journey.requests(LIST)).toHaveLength(3);
});

test('shows the shifts though a gateway failed and what stands above them is late', async ({
  page,
  journey,
}) => {
  await journey.fail(LIST, { status: 502 });
  const release = await journey.hold(LEAVE);
  await openSchedule(page);
  await expect(heading(page, 'Coworkers')).toBeVisible();
  await release();
});

test('jumps to a month of another year', async ({ page }) => {
  await openSchedule(page);
  const { year } = today();
  await page.getByRole('button', { name: /\d{4}$/, expanded: false }).click();
  await press(page, String(year));
  await press(page, String(year - (year % 12)));
  await press(page, 'March');
  const first = DateTime.local(year - (year % 12), 3, 1);
  await expect(day(page, first)).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('No events')).toBeVisible();
});

test('says that a day has too many shifts, and still shows the next one', async ({
  page,
  journey,
}) => {
  const name = 'PERFORMANCE_EVENTS_LIMIT_EXCEEDED';
  await journey.fail(LIST, { status: 499, body: { name, args: { limit: 5000 } } });
  await openSchedule(page);
  await expect(page.getByRole('alert')).toContainText('Too many results');
  await press(page, 'Next');
  const sunday = today().minus({ days: today().weekday % 7 });
  await day(page, sunday.plus({ days: 8 })).click();
  await expect(page.getByRole('button', { name: /^5:30.*Emma Wilson/ })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('stands on the new day after a night, unless another was picked', async ({ page }) => {
  await page.clock.install();
  await openSchedule(page);
  await expect(day(page, today())).toHaveAttribute('aria-selected', 'true');
  await page.clock.fastForward('24:00:00');
  await expect(day(page, today().plus({ days: 1 }))).toHaveAttribute('aria-selected', 'true');

  await day(page, today()).click();
  await page.clock.fastForward('24:00:00');
  await expect(page.getByRole('button', { name: 'Today', exact: true })).toBeVisible();
  await expect(day(page, today())).toHaveAttribute('aria-selected', 'true');

  // What lay ahead has come, and is over.
  await day(page, today().plus({ days: 3 })).click();
  await page.clock.fastForward('48:00:00');
  await expect(day(page, today().plus({ days: 4 }))).toHaveAttribute('aria-selected', 'true');
});
