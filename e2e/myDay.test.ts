import type { Page } from '@playwright/test';
import { dashboardEndpoints } from '@/model/scheduling/dashboard/endpoints';
import { dayNoteEndpoints } from '@/features/home/dayNotes/endpoints';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { moduleEndpoints, settingsEndpoints } from '@/session/company/endpoints';
import { heading, press } from './elements';
import { enlargeLetters } from './enlargeLetters';
import type { Role } from '../service/data/people';
import { expect, type Journey, test } from './journey';
import { signIn } from './signIn';
import { beginAt, pass } from './time';

const FIGURES = dashboardEndpoints.getEmployeeData;
const SHIFTS = clockingEndpoints.getEventsToClock;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Signs in on a Tuesday at 5 a.m.; the employee works at half past six, and not the day after. */
async function wakeUp(page: Page, journey: Journey, role: Role = 'Employee') {
  await beginAt(page, journey, { weekday: 2, hour: 5 });
  await signIn(page, role);
}

test('shows the next shift with its clock, and the next day another one', async ({
  page,
  journey,
}) => {
  await wakeUp(page, journey);
  await expect(heading(page, 'Today')).toBeVisible();
  await expect(button(page, /^6:30 - 14:30.*Starts in ?01:(29|30):\d\d$/)).toBeVisible();
  await expect(button(page, 'Summer party')).toBeVisible();
  await expect(page.getByText('Cruise ship in the port')).toBeVisible();
  await expect(page.getByText('commandes-du-jour')).toBeVisible();

  await page.getByRole('tab', { name: 'Notifications' }).click();
  await pass(page, journey, { days: 1 });
  await page.getByRole('tab').first().click();
  await expect(page.getByText('Commande de 200 brioches')).toBeVisible();
  await expect(page.getByText('Cruise ship in the port')).toBeHidden();
  await expect(page.getByText('No shifts scheduled today')).toBeVisible();
  await expect(button(page, 'Start an unplanned shift')).toBeVisible();
  await expect(page.getByText('Starts in')).toBeHidden();
});

test('large letters stay whole on the shift that has the clock', async ({ page, journey }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await enlargeLetters(page);
  await wakeUp(page, journey);
  const card = button(page, /^6:30 - 14:30.*Starts in/);
  const heights = ['6:30 - 14:30', 'Liam O’Connor', /^01:\d\d:\d\d$/].map(
    async (text) => (await card.getByText(text).boundingBox())?.height,
  );
  const [hours, name, line] = await Promise.all(heights);
  expect([hours, name]).toEqual([line, line]);
});

test('turns to the new day while somebody sleeps in front of it', async ({ page, journey }) => {
  await wakeUp(page, journey);
  await expect(button(page, /^6:30 - 14:30.*Starts in/)).toBeVisible();
  await pass(page, journey, { days: 1 });
  await expect(page.getByText('No shifts scheduled today')).toBeVisible();
  await expect(heading(page, 'Yesterday')).toBeHidden();
});

test('fills in figures that come late, and moves nothing', async ({ page, journey }) => {
  const release = await journey.hold(FIGURES);
  const releaseNotes = await journey.hold(dayNoteEndpoints.getNotes);
  await journey.fail(dayNoteEndpoints.getAttachments, { status: 502 });
  await wakeUp(page, journey);
  const tile = button(page, /Open shifts$/);
  await expect(button(page, /^6:30/)).toBeVisible();
  const places = () => Promise.all([heading(page, 'Today').boundingBox(), tile.boundingBox()]);
  const before = await places();
  await expect(button(page, '– this week / – next week')).toBeVisible();
  await release();
  await expect(tile).toHaveText(/^4.*Open shifts$/);
  await expect(button(page, '37.5h this week / 37.5h next week')).toBeVisible();
  await releaseNotes();
  await expect(page.getByText('Cruise ship in the port')).toBeVisible();
  await expect(page.getByText('commandes-du-jour')).toBeVisible();
  expect(await places()).toEqual(before);
});

test('an unplanned shift can be started where it is looked for, and moves nothing when that is known late', async ({
  page,
  journey,
}) => {
  const release = await journey.hold(settingsEndpoints.getPermissionTeamIds);
  await beginAt(page, journey, { weekday: 3, hour: 5 });
  await signIn(page, 'Employee');
  const schedule = button(page, 'View my full schedule');
  await expect(page.getByText('No shifts scheduled today')).toBeVisible();
  const before = await schedule.boundingBox();
  await release();
  await expect(button(page, 'Start an unplanned shift')).toBeVisible();
  expect(await schedule.boundingBox()).toEqual(before);
});

test('says that the shifts do not come, and tries again', async ({ page, journey }) => {
  const goOn = await journey.interrupt(SHIFTS);
  await wakeUp(page, journey);
  await expect(page.getByRole('alert')).toContainText('Out of order');
  await button(page, 'Refresh').last().click();
  await goOn();
  await expect(button(page, /^6:30/)).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('lists all own shifts, as far as somebody wants to look', async ({ page, journey }) => {
  await wakeUp(page, journey);
  await button(page, 'View my full schedule').click();
  await expect(heading(page, 'My schedule')).toBeVisible();
  const first = page.getByRole('heading', { level: 2 }).filter({ visible: true }).first();
  await expect(first).toContainText('Tue, ');
  const today = (await first.textContent()) ?? '';
  await button(page, /^Display from Tue/).click();
  await expect(first).not.toHaveText(today);
  await button(page, /^6:30/).first().click();
  await expect(heading(page, 'Shift')).toBeVisible();
});

for (const [role, actions] of [
  ['Employee', ['Add Time Entry', 'Add Expense', 'Create Leave Request', 'Update Availability']],
  [
    'Owner',
    [
      'Create Shift',
      'Create Replacement',
      'Add Time Entry',
      'Add Expense',
      'Create Leave Request',
      'Update Availability',
    ],
  ],
] as const)
  test(`offers what somebody may create: ${role}`, async ({ page, journey }) => {
    await wakeUp(page, journey, role);
    await page.getByRole('tab', { name: 'Schedule' }).click();
    await press(page, 'Add');
    const offered = page.getByRole('dialog').getByRole('button');
    // What comes late stands above the rest, until the menu is opened again.
    await expect(offered).toHaveCount(actions.length + 1);
    await press(page, 'Close');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Add');
    await expect(offered).toHaveText([...actions, ''].map((name) => new RegExp(name)));
    // All are within reach, too, with a phone on its side.
    await page.setViewportSize({ width: 844, height: 390 });
    await offered.first().click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

test('what one may create stays under the thumb when rights come late and the clock opens by itself', async ({
  page,
  journey,
}) => {
  await beginAt(page, journey, { weekday: 2, hour: 6 });
  const answer = await journey.hold(SHIFTS);
  const allow = await journey.hold(settingsEndpoints.getCreateLeaveRequest);
  const showModules = await journey.hold(moduleEndpoints.getModules);
  await signIn(page, 'Employee');
  await press(page, 'Add');
  await showModules();
  const entry = page.getByRole('dialog').getByRole('button', { name: 'Add Expense' });
  const place = await entry.boundingBox();
  await allow();
  await expect(page.getByRole('button', { name: 'Create Leave Request' })).toBeVisible();
  await answer();
  await expect(page.getByText('Start working')).toBeVisible();
  expect(await entry.boundingBox()).toEqual(place);
});
