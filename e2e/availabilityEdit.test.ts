import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import type {
  DateAvailabilitiesBody,
  WeekDayAvailabilityBody,
} from '@/model/scheduling/availability/endpoints';
import { memberAvailabilityEndpoints } from '@/model/scheduling/availability/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, heading, press } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const CREATE = memberAvailabilityEndpoints.createWeekDayAvailability;
const EXCEPTIONS = memberAvailabilityEndpoints.createDateAvailabilities;

async function openOwn(page: Page) {
  await signIn(page, 'Employee');
  await press(page, 'Availability');
  await expect(heading(page, 'My Availability')).toBeVisible();
}

const sheet = (page: Page) => page.getByRole('dialog');

async function pickTime(page: Page, tile: 'From' | 'To', time: string) {
  await sheet(page).getByRole('button', { name: tile }).click();
  const input = page.getByLabel('Time', { exact: true });
  await input.fill(time);
  await press(page, 'Select');
  await expect(input).toBeHidden();
}

async function saveSheet(page: Page) {
  await sheet(page).getByRole('button', { name: 'Save' }).click();
  await expect(sheet(page)).toBeHidden();
}

async function handIn(page: Page, title: string) {
  await press(page, 'Add an availability');
  await field(page, 'Title').fill(title);
  await press(page, 'Next');
  await press(page, 'Save');
  await expect(heading(page, 'My Availability')).toBeVisible();
}

async function openChange(page: Page, name: string) {
  await page.getByRole('button', { name: /upcoming availability change/ }).click();
  await page.getByRole('button', { name }).click();
  await expect(sheet(page)).toBeHidden();
}

test.describe('with a phone further west', () => {
  test.use({ timezoneId: 'America/Vancouver' });

  test('two alternating weeks with a night shift are handed in once', async ({
    page: liam,
    journey,
  }) => {
    await openOwn(liam);
    await press(liam, 'Add an availability');
    await field(liam, 'Title').fill('Nights');
    await liam.getByRole('button', { name: 'Repeats every' }).click();
    await liam.getByRole('radio', { name: '2 weeks' }).click();
    await press(liam, 'Select');
    await liam.getByRole('button', { name: 'Repeats every 2 weeks' }).click();
    await liam.getByRole('radio', { name: '1 week' }).click();
    await press(liam, 'Cancel');

    await liam.getByRole('button', { name: 'Monday' }).click();
    await pickTime(liam, 'From', '22:00');
    await expect(liam.getByText('One of the timeframes is invalid.')).toBeVisible();
    await pickTime(liam, 'To', '00:00');
    await liam.getByRole('checkbox', { name: 'Friday' }).click();
    await saveSheet(liam);
    await expect(liam.getByRole('button', { name: 'Friday 22:00 - 0:00' })).toBeVisible();
    await liam.getByRole('button', { name: 'Tuesday' }).click();
    await pickTime(liam, 'From', '00:00');
    await pickTime(liam, 'To', '06:00');
    await saveSheet(liam);
    await press(liam, 'Next');
    await liam.goBack();
    await expect(heading(liam, 'Regular availability')).toBeVisible();
    await press(liam, 'Next');

    await journey.fail(CREATE, { status: 500 });
    await press(liam, 'Save');
    await dismissAlert(liam);
    await journey.drop(CREATE, { hasActed: true });
    await liam.getByRole('button', { name: 'Save' }).dblclick();
    await dismissAlert(liam);
    await expect(field(liam, 'Title')).toHaveValue('Nights');
    await press(liam, 'Save');
    await expect(heading(liam, 'My Availability')).toBeVisible();

    const sent = await journey.requests(CREATE);
    expect(sent).toHaveLength(2);
    const { weeks, fromDate } = sent.at(-1)!.body as WeekDayAvailabilityBody;
    const night = [{ startInMin: 1320, endInMin: 1440, preferred: true }];
    const morning = [{ startInMin: 0, endInMin: 360, preferred: true }];
    const allDay = [{ startInMin: 0, endInMin: 1440, preferred: false }];
    expect(weeks.map(({ days }) => [1, 2, 5].map((day) => days[day]?.timeFrames))).toEqual([
      [night, morning, night],
      [allDay, allDay, allDay],
    ]);
    const start = DateTime.fromMillis(fromDate ?? 0, { zone: 'America/Toronto' });
    expect(start.toFormat('cccc H:mm')).toBe('Sunday 0:00');
  });

  test('a usual week is refused with a reason, entered anew and approved', async ({
    page: liam,
    journey,
    browser,
  }) => {
    await openOwn(liam);
    await handIn(liam, 'Mornings');
    const olivia = await openPhone(browser, journey, { timezoneId: 'America/Toronto' });
    await signIn(olivia, 'Owner');
    await olivia.getByRole('button', { name: /Availability to approve/ }).click();
    await olivia.getByRole('button', { name: /Mornings/ }).click();
    await press(olivia, 'Deny');
    await field(olivia, 'Deny reason').fill('We need you at noon');
    await press(olivia, 'OK');
    await expect(heading(olivia, 'Regular availability')).toBeHidden();

    await press(liam, 'Refresh');
    await openChange(liam, 'Mornings');
    await expect(liam.getByText('We need you at noon')).toBeVisible();
    await press(liam, 'Back');
    await handIn(liam, 'Noon');

    await olivia.getByRole('button', { name: 'Refresh' }).filter({ visible: true }).click();
    await olivia.getByRole('button', { name: /Noon/ }).click();
    await press(olivia, 'Approve');
    await press(olivia, 'Confirm');
    await expect(heading(olivia, 'Regular availability')).toBeHidden();
    await press(liam, 'Refresh');
    await expect(heading(liam, 'Noon')).toBeVisible();
  });

  test('what waits for a manager can be changed', async ({ page }) => {
    await openOwn(page);
    await openChange(page, 'After the exams');
    await press(page, 'Actions');
    await press(page, 'Edit');
    // Until then nothing else keeps the focus.
    await expect(page.getByRole('button', { name: 'Edit' })).toBeHidden();
    await field(page, 'Title').fill('No mornings');
    await press(page, 'Next');
    await press(page, 'Save');
    await dismissAlert(page, 'Approbation required');
    await expect(page.getByText('No mornings')).toBeVisible();
  });

  test('days off are entered once, on the days of the calendar', async ({ page, journey }) => {
    const days = [9, 8].map((count) =>
      DateTime.local({ zone: 'America/Vancouver' }).plus({ days: count }),
    );
    await openOwn(page);
    await press(page, 'Add an exception');
    await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
    for (const day of days) {
      await press(page, 'Add a date');
      await page.getByLabel('Date', { exact: true }).fill(day.toISODate() ?? '');
      await press(page, 'Select');
      await expect(sheet(page)).toBeHidden();
    }
    await page.getByRole('switch', { name: 'Available' }).click();
    await page.getByRole('button', { name: 'Not available' }).click();
    await page.getByRole('radio', { name: 'Timeframe' }).click();
    await pickTime(page, 'To', '12:00');
    await saveSheet(page);
    await field(page, 'Add a note for your manager').fill('Dentist');

    await journey.fail(EXCEPTIONS, { status: 403 });
    await press(page, 'Save');
    await dismissAlert(page);
    await journey.drop(EXCEPTIONS, { hasActed: true });
    await page.getByRole('button', { name: 'Save' }).dblclick();
    await dismissAlert(page);
    await expect(field(page, 'Add a note for your manager')).toHaveValue('Dentist');
    await press(page, 'Save');
    await expect(heading(page, 'My Availability')).toBeVisible();
    for (const day of days)
      await expect(
        page.getByRole('button', { name: day.toLocaleString(DateTime.DATE_MED_WITH_WEEKDAY) }),
      ).toContainText('6:00 To 12:00');

    const sent = await journey.requests(EXCEPTIONS);
    expect(sent).toHaveLength(2);
    const zone = 'America/Toronto';
    expect(sent[1]?.body as DateAvailabilitiesBody).toMatchObject({
      dates: days
        .map((day) => day.setZone(zone, { keepLocalTime: true }).startOf('day').toMillis())
        .reverse(),
      available: false,
      fromInM: 360,
      toInM: 720,
      timeZone: zone,
    });
  });
});
