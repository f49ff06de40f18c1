import type { Page } from '@playwright/test';
import { DateTime, type DurationLikeObject } from 'luxon';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, pick, press } from './elements';
import { expect, test } from './journey';
import { signIn } from './signIn';
import { beginAt, pass } from './time';

const CLOCK_IN = clockingEndpoints.clockIn;
const CLOCK_OUT = clockingEndpoints.clockOut;
const BREAK = clockingEndpoints.breakAt;
const CREATE = clockingEndpoints.createFromPunch;
const TO_CLOCK = clockingEndpoints.getEventsToClock;

const work = { latitude: 45.5056, longitude: -73.5525, accuracy: 12 };
const elsewhere = { latitude: 45.52, longitude: -73.56, accuracy: 12 };

test.use({ geolocation: work, permissions: ['geolocation'] });

/** The service and the phone at a time of next Monday, on which Liam works from 6:30 to 14:30. */
const day = test.extend<{ pass: (time: DurationLikeObject) => Promise<void> }>({
  pass: [
    async ({ page, journey }, run) => {
      // The map's ground is somebody else's.
      await page.route(/openstreetmap/, (route) => route.abort());
      await beginAt(page, journey, { weekday: 1, hour: 6 });
      await run((time) => pass(page, journey, time));
    },
    { auto: true },
  ],
});

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** Phones are given some seconds to find out where they are. */
async function punch(page: Page, name: string) {
  await expect(button(page, name)).toBeVisible();
  await page.clock.runFor(6000);
  await button(page, name).click();
}

/** Another position takes the team out of the form until the service has told whose it is. */
async function pickPosition(page: Page, name: string) {
  await button(page, 'Position').click();
  await pick(page, name);
  await expect(button(page, 'Team Old Port café')).toBeVisible();
}

async function answerForm(page: Page, ...answers: string[]) {
  for (const [place, name] of answers.entries())
    await page.getByRole('radio', { name }).nth(place).click();
  await press(page, 'Confirm');
}

/** How often a script draws something anew in a second. */
const countChanges = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let changes = 0;
        const observer = new MutationObserver(() => changes++);
        observer.observe(document.body, { subtree: true, attributes: true, characterData: true });
        setTimeout(() => resolve(changes), 1000);
      }),
  );

day(
  'a day at work, from the safety questions to the way home',
  async ({ page, journey, context, pass }) => {
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await press(page, 'Confirm');
    await expect(page.getByRole('radio').first()).toBeFocused();
    await answerForm(page, 'No', 'No');
    await expect(page.getByRole('dialog')).toContainText('Security form failed.');
    await dismissAlert(page);

    // Whoever has not passed is asked again.
    await button(page, 'Starts in').click();
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    const question = 'before the start of your shift';
    await expect(page.getByRole('heading', { name: question })).toBeVisible();
    await expect(page.getByRole('status').last()).toContainText(question);
    await press(page, 'No');
    await expect(page.getByRole('status').last()).toHaveText('Working');
    await button(page, 'Begins in').click();
    const corrections = [{ type: 'EARLY', value: { isOvertime: false } }];
    expect(await journey.requests(CLOCK_IN)).toMatchObject([{ body: { corrections, ...work } }]);

    await pass({ hours: 4 });
    await expect(page.getByRole('timer')).toHaveText(/^03:3\d:\d\d$/);
    // What moves in each frame would empty a battery until the evening.
    expect(await countChanges(page)).toBeLessThan(15);
    await page.getByRole('checkbox', { name: 'Count the milk' }).click();
    await press(page, 'Start break');
    await press(page, 'Start an unpaid break');
    await expect(button(page, 'End break')).toBeFocused();
    await pass({ minutes: 40 });
    await expect(page.getByText('In excess').last()).toBeVisible();
    await press(page, 'End break');
    await expect(page.getByText('Working', { exact: true }).last()).toBeVisible();

    await context.setGeolocation(elsewhere);
    await pass({ hours: 4, minutes: 15 });
    await punch(page, 'End working');
    await field(page, 'Reason').fill('Bought milk');
    await press(page, 'Submit');
    await press(page, 'Yes');
    await field(page, 'Reason').fill('Many guests');
    await press(page, 'Submit');
    await expect(page.getByText('You have 2 uncompleted tasks.')).toBeVisible();
    await press(page, 'Submit');
    await expect(page.getByText('No shifts scheduled today')).toBeVisible();
    const explained = [
      { type: 'GEO_LOCATION', value: { reason: 'Bought milk' } },
      { type: 'LATE', value: { isOvertime: true, reason: 'Many guests' } },
    ];
    expect(await journey.requests(CLOCK_OUT)).toMatchObject([
      { body: { ...elsewhere, issuesCorrections: [{ corrections: explained }] } },
    ]);
    await page.getByRole('tab', { name: 'Schedule' }).click();
    await expect(page.getByText(/^7h \d+m$/)).toBeVisible();

    await page.getByRole('tab', { name: 'Lafleur Bakery' }).click();
    await press(page, 'Timesheet');
    const now = DateTime.fromMillis(await page.evaluate(() => Date.now()));
    const sunday = now.startOf('week').minus({ days: 1 });
    const row = (name: RegExp) =>
      page.getByRole('button', { name }).filter({ visible: true }).first();
    await row(/^\w+ \d.* - /).click();
    await expect(page.getByText('Total planned')).toBeVisible();
    await row(new RegExp(`^${sunday.toFormat('MMM d')}\\b`)).click();
    await expect(row(/^Barista 6:30 - 14:5\d Reg. time 7h \d+m/)).toBeVisible();
  },
);

day('a punch of which no answer comes is made once, and shows', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await punch(page, 'Start working');
  await answerForm(page, 'Yes', 'No');
  await press(page, 'Yes');
  await field(page, 'Reason').fill('Delivery');
  await journey.drop(CLOCK_IN, { hasActed: true });
  await press(page, 'Submit');
  await dismissAlert(page);
  await press(page, 'Submit');
  await button(page, 'Working').click();
  expect(await journey.requests(CLOCK_IN)).toHaveLength(1);

  // Whoever is refused may try again.
  await journey.fail(BREAK, { status: 400, body: { message: 'Not during the rush.' } });
  await press(page, 'Start break');
  await press(page, 'Start a paid break');
  await dismissAlert(page);
  await expect(button(page, 'Start break')).toBeEnabled();

  await journey.drop(BREAK, { hasActed: true });
  const answerBreak = await journey.hold(BREAK);
  await press(page, 'Start break');
  await press(page, 'Start a paid break');
  await expect.poll(() => journey.requests(BREAK)).toHaveLength(2);
  const answerState = await journey.hold(TO_CLOCK);
  await answerBreak();
  await dismissAlert(page);
  await expect(button(page, 'Start break')).toBeDisabled();
  await answerState();
  await expect(button(page, 'End break')).toBeEnabled();
  expect(await journey.requests(BREAK)).toHaveLength(2);
});

day(
  'a break that began on another device is not ended by its start',
  async ({ page, journey, pass, context }) => {
    await pass({ minutes: 30 });
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    await button(page, 'Working').click();
    await press(page, 'Start break');

    const other = await context.newPage();
    await other.goto('/');
    await press(other, 'Start break');
    await press(other, 'Start a paid break');
    await expect(button(other, 'End break')).toBeVisible();

    await press(page, 'Start a paid break');
    await expect(button(page, 'End break')).toBeEnabled();
    expect(await journey.requests(BREAK)).toHaveLength(1);
  },
);

day(
  'whoever has begun to work on another device begins no second shift',
  async ({ page, journey, pass, context }) => {
    const fillForm = async (device: Page) => {
      await press(device, 'Start an unplanned shift');
      await pickPosition(device, 'Cashier');
    };
    await pass({ days: 2 });
    await signIn(page, 'Employee');
    await fillForm(page);

    const other = await context.newPage();
    await other.goto('/');
    await fillForm(other);
    await press(other, 'Confirm');
    await expect(button(other, 'End working')).toBeVisible();

    await press(page, 'Confirm');
    await expect(button(page, 'End working')).toBeVisible();
    expect(await journey.requests(CREATE)).toHaveLength(1);
  },
);

day(
  'whoever thinks for long is asked about the time that it is then',
  async ({ page, journey, pass }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    await expect(page.getByText('before the start of your shift')).toBeVisible();
    await pass({ minutes: 45 });
    await press(page, 'No');
    await expect(page.getByText('after the start of your shift')).toBeVisible();
    await press(page, 'No');
    await expect(button(page, 'Working')).toBeVisible();
    // The arc around its clock turns only for those who do not mind.
    const readTurns = () =>
      button(page, 'Working').evaluate((card) =>
        [...card.querySelectorAll('*')].map((part) => getComputedStyle(part).transform).join(),
      );
    await page.clock.runFor(3000);
    const turns = await readTurns();
    await page.clock.runFor(500);
    expect(await readTurns()).toBe(turns);
    const corrections = [{ type: 'LATE', value: { reason: '' } }];
    expect(await journey.requests(CLOCK_IN)).toMatchObject([{ body: { corrections } }]);
  },
);

day(
  'whoever answers only the next morning begins the shift of that day',
  async ({ page, journey, pass }) => {
    await pass({ hours: 1 });
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    await expect(page.getByText('after the start of your shift')).toBeVisible();
    await pass({ hours: 23 });
    await press(page, 'No');
    await expect(page.getByRole('heading', { name: 'Starts in' })).toBeVisible();
    expect(await journey.requests(CLOCK_IN)).toEqual([]);
  },
);

day(
  'what was explained in the evening does not hold until the next morning',
  async ({ page, journey, pass }) => {
    await pass({ minutes: 30 });
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    await expect(page.getByRole('status').last()).toHaveText('Working');
    await pass({ hours: 8, minutes: 30 });
    await button(page, 'In excess').click();
    await punch(page, 'End working');
    await press(page, 'Yes');
    await press(page, 'Yes');
    await field(page, 'Reason').fill('Many guests');
    await press(page, 'Submit');
    await expect(page.getByText('You have 3 uncompleted tasks.')).toBeVisible();
    await pass({ hours: 15 });
    await press(page, 'Submit');
    await expect(button(page, 'End working')).toBeVisible();
    expect(await journey.requests(CLOCK_OUT)).toEqual([]);
  },
);

day.describe('without a position', () => {
  day.use({ permissions: [] });

  day('people learn how to let the app know where they are', async ({ page, journey, pass }) => {
    await pass({ minutes: 30 });
    await signIn(page, 'Employee');
    await punch(page, 'Start working');
    await answerForm(page, 'Yes', 'No');
    await expect(page.getByRole('dialog')).toContainText('needs to access the device');
    await dismissAlert(page);
    await expect(button(page, 'Start working')).toBeEnabled();
    expect(await journey.requests(CLOCK_IN)).toEqual([]);
  });

  day('they learn so before an unplanned shift begins', async ({ page, journey, pass }) => {
    await pass({ days: 2 });
    await signIn(page, 'Employee');
    await press(page, 'Start an unplanned shift');
    await pickPosition(page, 'Cashier');
    await press(page, 'Confirm');
    await expect(page.getByRole('dialog')).toContainText('needs to access the device');
    expect(await journey.requests(CREATE)).toEqual([]);
  });
});

day(
  'an unplanned shift is created once, for whoever begins it, however often the punch fails',
  async ({ page, journey, pass, context }) => {
    await pass({ days: 2 });
    await signIn(page, 'Employee');
    await press(page, 'Start an unplanned shift');
    await press(page, 'Confirm');
    await expect(page.getByText('A position is required.')).toBeVisible();
    await pickPosition(page, 'Cashier');
    await field(page, 'Note').fill('Marcus has called');
    await context.setGeolocation(elsewhere);
    await press(page, 'Confirm');
    await expect(field(page, 'Reason')).toBeVisible();
    await press(page, 'Back');
    await press(page, 'Confirm');
    await field(page, 'Reason').fill('Delivery');
    // Another day it may be another shift's turn.
    await pass({ hours: 2 });
    await press(page, 'Submit');
    await expect(field(page, 'Reason')).toBeHidden();
    expect(await journey.requests(CREATE)).toEqual([]);

    await press(page, 'Confirm');
    await field(page, 'Reason').fill('Delivery');
    await journey.fail(CLOCK_IN, { status: 500, body: { message: 'Out of order' } });
    await press(page, 'Submit');
    await dismissAlert(page);
    // It is there already, and only managers give it another position.
    await pickPosition(page, 'Barista');
    await press(page, 'Confirm');
    await expect(page.getByRole('dialog')).toContainText('Created by Liam');
    await dismissAlert(page);
    await expect(page.getByText('Cashier').last()).toBeVisible();
    await press(page, 'Close');
    await expect(button(page, 'End working')).toBeVisible();
    expect(await journey.requests(CREATE)).toHaveLength(1);
    const away = { type: 'GEO_LOCATION', value: { reason: 'Delivery' } };
    expect((await journey.requests(CLOCK_IN)).at(-1)?.body).toMatchObject({ corrections: [away] });
    await context.setGeolocation(work);

    await pass({ hours: 5 });
    await punch(page, 'End working');
    await press(page, 'Yes');
    await press(page, 'Add');
    await press(page, 'Add');
    await press(page, 'Submit');
    await expect(button(page, 'Start an unplanned shift')).toBeVisible();
    const value = { hasTakenBreak: true, reason: '', customDuration: 32 };
    expect(await journey.requests(CLOCK_OUT)).toMatchObject([
      { body: { issuesCorrections: [{ corrections: [{ type: 'BREAK', value }] }] } },
    ]);
  },
);

day('who works past midnight is offered no other shift meanwhile', async ({ page, pass }) => {
  await pass({ days: 2, hours: 17 });
  await signIn(page, 'Employee');
  await press(page, 'Start an unplanned shift');
  await pickPosition(page, 'Cashier');
  await press(page, 'Confirm');
  await expect(button(page, 'End working')).toBeVisible();
  await pass({ hours: 2 });
  await press(page, 'Close');
  await expect(page.getByRole('heading', { name: 'Yesterday' })).toBeVisible();
  await expect(button(page, 'Start an unplanned shift')).toBeHidden();
  await expect(button(page, '37.5h this week')).toBeVisible();

  // Who has forgotten to end it finds it the next evening.
  await pass({ hours: 20 });
  await button(page, 'Working').click();
  await expect(button(page, 'End working')).toBeVisible();
});
