import type { Page } from '@playwright/test';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { settingsEndpoints } from '@/session/company/endpoints';
import { memberIdOf } from '../service/data/bakery';
import { HOUR } from '../service/frame/durations';
import { comeBack } from './comeBack';
import { dismissAlert } from './dismissAlert';
import { heading, pick, press } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { sendElsewhere } from './sendElsewhere';
import { fillLogin, signIn } from './signIn';

const NORMALIZE = clockingEndpoints.normalize;
const CREATE = clockingEndpoints.createTimeEntry;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function pickTime(page: Page, tile: string, time: string) {
  await press(page, tile);
  await page.getByLabel('Time', { exact: true }).fill(time);
  await press(page, 'Select');
}

test.describe('with a phone in Japan', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('a manager corrects a night, and saves what was shown', async ({ page, journey }) => {
    const objectId = findShift(
      'olivia',
      'EDIT_EVENT',
      ({ memberId, startsAt, endsAt, clocking }) =>
        memberId === memberIdOf('ines') &&
        endsAt < Date.now() &&
        // No night on which the clocks change.
        endsAt - startsAt === 8 * HOUR &&
        !clocking?.locked &&
        clocking?.in?.at === startsAt &&
        clocking.out?.at === endsAt &&
        clocking.breaks?.length === 2,
    );
    const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
    await page.goto(`/?${new URLSearchParams(link)}`);
    await fillLogin(page, 'Owner');
    await press(page, 'Adjust Clocked Times');
    await expect(button(page, 'Paid Arrival 22:00')).toBeVisible();

    const release = await journey.hold(NORMALIZE);
    await pickTime(page, 'Paid Arrival 22:00', '00:30');
    await pickTime(page, 'Paid Departure 6:00', '05:00');
    await expect(button(page, 'Save')).toBeDisabled();
    await release();
    await expect(button(page, 'Save')).toBeEnabled();
    await expect(page.getByText('0:30 - 5:00')).toBeVisible();
    await expect(page.getByText('4h', { exact: true })).toBeVisible();

    await journey.fail(NORMALIZE, { status: 400, body: { message: 'Breaks are counted now.' } });
    await button(page, 'Unpaid break 30m').last().click();
    await pick(page, /^15m$/);
    await press(page, 'Save');
    await expect(page.getByRole('dialog')).toContainText('Breaks are counted now.');
    await dismissAlert(page);
    await expect(button(page, 'Unpaid break 15m')).toBeVisible();
    await press(page, 'Save');
    await expect(button(page, /^To pay/)).toHaveAccessibleName('To pay 0:30 - 5:00 4h 15m');

    const sent = (await journey.requests(NORMALIZE)).map(
      ({ body }) => body as { startsAt: number },
    );
    const { startsAt = 0 } = sent[0] ?? {};
    const saved = { startsAt: startsAt + 2.5 * HOUR, endsAt: startsAt + 7 * HOUR };
    expect(sent.at(-1)).toMatchObject({ dryRun: false, breakPeriodInM: 15, ...saved });
    expect(sent.at(-2)).toMatchObject({ dryRun: true, breakPeriodInM: 15, ...saved });
  });

  test('forgotten hours stand in the timesheet once, as they were typed', async ({
    page,
    journey,
  }) => {
    await signIn(page, 'Employee');
    await press(page, 'Timesheet');
    const firstRow = button(page, /^\w+ \d.* - /)
      .filter({ visible: true })
      .first();
    await firstRow.click();
    await expect(page.getByText('Total planned')).toBeVisible();
    await firstRow.click();
    await expect(page.getByRole('heading', { name: /^Sunday, / })).toBeVisible();

    await press(page, 'Add time entry');
    // In Japan it is Wednesday already.
    await expect(button(page, /^Date Tue, /)).toBeVisible();
    await press(page, 'Save');
    await expect(page.getByText('A position is required.')).toBeVisible();
    await button(page, 'Position').click();
    await pick(page, 'Cashier');
    await expect(button(page, 'Team Old Port café')).toBeVisible();
    await pickTime(page, 'End 14:00', '08:00');
    await journey.drop(CREATE, { hasActed: true });
    await press(page, 'Save');
    await dismissAlert(page);
    await pickTime(page, 'End 8:00', '08:30');
    await button(page, 'Unpaid break').click();
    await pick(page, /^30m$/);
    await press(page, 'Save');

    await button(page, /^Cashier 6:00 - 8:30 Reg. time 2h /).click();
    expect(await journey.requests(CREATE)).toHaveLength(1);
    await press(page, 'Edit time entry');
    await pickTime(page, 'Start 6:00', '06:30');
    // Meanwhile a manager has found a longer break.
    const [created] = await journey.requests(CREATE);
    const { startsAt: inAt = 0 } = { ...(created?.body as Record<string, number>) };
    const shown = (await journey.requests(eventEndpoints.getById)).at(-1);
    const [eventId = ''] = /[^/]+(?=\?)/.exec(shown?.path ?? '') ?? [];
    const others = { extraPaidTimeInM: 0, inNote: '', outNote: '' };
    const longer = { inAt, outAt: inAt + 2.5 * HOUR, breakPeriodInM: 45, ...others };
    await sendElsewhere(page, journey, clockingEndpoints.updateTimeEntry, { eventId }, longer);
    await press(page, 'Save');
    await expect(button(page, /^Cashier 6:30 - 8:30 Reg. time 1h 15m/)).toBeVisible();
    await expect(heading(page, 'Edit time entry')).toBeHidden();
  });

  test('another position after a lost answer makes no second entry', async ({ page, journey }) => {
    await signIn(page, 'Employee');
    await press(page, 'Add');
    const usualHours = await journey.interrupt(settingsEndpoints.getSchedule);
    const teams = await journey.interrupt(memberEndpoints.getTeams);
    await button(page, /^Add time entry/i).click();
    await button(page, 'Position').click();
    await pick(page, 'Cashier');
    await button(page, 'Team').click();
    await expect(page.getByRole('dialog').getByRole('button', { name: 'Refresh' })).toBeVisible();
    await teams();
    await page.getByRole('radio', { name: 'Old Port café' }).click();
    await expect(button(page, 'Team Old Port café')).toBeVisible();
    // Nobody begins again after a look at a message.
    await comeBack(page);
    await usualHours();
    await journey.drop(CREATE, { hasActed: true });
    await press(page, 'Save');
    await dismissAlert(page);
    await button(page, 'Position').click();
    await pick(page, 'Barista');
    await expect(button(page, 'Team Old Port café')).toBeVisible();
    await press(page, 'Save');
    await expect(page.getByRole('dialog')).toContainText('Created by Liam');
    await dismissAlert(page);
    await expect(heading(page, 'Shift')).toBeVisible();
    expect(await journey.requests(CREATE)).toHaveLength(1);
  });
});

test('another position does not count for the team of the former one', async ({
  page,
  journey,
}) => {
  const choose = async (position: string) => {
    await button(page, 'Position').click();
    await page.getByRole('radio', { name: position }).click();
  };
  await signIn(page, 'Owner');
  await press(page, 'Add');
  await button(page, /^Add time entry/i).click();
  await choose('Baker');
  await expect(button(page, 'Team Bakery')).toBeVisible();
  await journey.interrupt(memberEndpoints.getTeams);
  await choose('Barista');
  await press(page, 'Save');
  await expect(page.getByText('A team is required.')).toBeVisible();
});

test('two managers correct the same hours, and one premium of three', async ({ page, journey }) => {
  const eventId = findShift('olivia', 'EDIT_EVENT', ({ premiums }) => premiums?.length === 3);
  const link = { destination: 'EVENT_DETAIL', objectId: eventId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');
  const adjust = () => press(page, 'Adjust Clocked Times');
  /** As it is to become, beside what it was. */
  const value = (title: string) => button(page, new RegExp(`^${title}`)).last();
  const correctElsewhere = async (breakPeriodInM: number) => {
    const [shown] = await journey.requests(NORMALIZE);
    const hours = { ...(shown?.body as object), dryRun: false, breakPeriodInM };
    await sendElsewhere(page, journey, NORMALIZE, { eventId }, hours);
  };

  await adjust();
  await value('Cold room').click();
  await page.getByLabel('Amount').fill('12');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await correctElsewhere(15);
  await press(page, 'Save');
  // Nobody answers for hours that they have not seen.
  await expect(page.getByRole('dialog')).toContainText('Updated by Olivia Martin');
  await dismissAlert(page);
  await expect(value('Unpaid break')).toContainText('15m');
  await press(page, 'Save');
  await adjust();
  await expect(value('Unpaid break')).toContainText('15m');
  await expect(value('Cold room')).toContainText('$12.00');
  await expect(value('Inventory')).toContainText('$40.00');

  await value('Unpaid break').click();
  await pick(page, /^45m$/);
  await correctElsewhere(30);
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toContainText('Updated by Olivia Martin');
  await dismissAlert(page);
  await expect(value('Unpaid break')).toContainText('30m');
});
