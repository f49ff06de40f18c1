import type { Page } from '@playwright/test';
import { DateTime, Duration } from 'luxon';
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
} from '@/model/scheduling/availability/endpoints';
import { comeBack } from './comeBack';
import { heading, press } from './elements';
import { expect, test } from './journey';
import { sendElsewhere } from './sendElsewhere';
import { signIn } from './signIn';

const CURRENT = memberAvailabilityEndpoints.getWeekDays;
const MONTH = availabilityEndpoints.getScheduleAvailabilities;

/** At work, and in the browser where nothing else is said. */
const now = DateTime.local({ zone: 'America/Toronto' });

/** Somebody who studies on Wednesdays and Thursdays. */
async function open(page: Page) {
  await signIn(page, 'Employee');
  await press(page, 'Availability');
}

const day = (page: Page, date: DateTime) =>
  page.getByRole('img', { name: date.toLocaleString(DateTime.DATE_HUGE) });

test('a month that could not be had comes with the next try, and the calendar goes on over the end of a year', async ({
  page,
  journey,
}) => {
  const goOn = await journey.interrupt(CURRENT);
  await open(page);
  await press(page, 'Refresh');
  await goOn();
  await expect(heading(page, 'College term')).toBeVisible();

  // The months beside it come by themselves.
  await expect.poll(async () => (await journey.requests(MONTH)).length).toBeGreaterThan(2);
  const december = now.startOf('year').plus({ years: 1, months: 11 });
  await journey.fail(MONTH, { status: 500, times: 2 });
  await page.getByRole('button', { name: now.toFormat('LLLL yyyy') }).click();
  const months = page.getByRole('dialog');
  await months.getByRole('button', { name: 'Next' }).click();
  await months.getByRole('button', { name: 'December' }).click();
  await months.getByRole('button', { name: 'Select' }).click();
  const failure = page.getByRole('alert');
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await expect(failure).toBeHidden();

  const expectWeek = async (first: DateTime) => {
    for (let days = 0; days < 7; days++) {
      const date = first.plus({ days });
      const isAtCollege = date.weekday === 3 || date.weekday === 4;
      await expect(day(page, date)).toHaveAccessibleName(
        isAtCollege ? /, Not available$/ : /, Available 6:00 - 21:00$/,
      );
    }
  };
  await expectWeek(december.plus({ days: 24 }));
  await press(page, 'Next');
  await expectWeek(december.plus({ months: 1 }));
  await press(page, 'Previous');
  await expectWeek(december.plus({ days: 24 }));
});

test('people hear until when they can change something, and of what changes soon', async ({
  page,
  journey,
}) => {
  await page.clock.install();
  await open(page);
  await expect(page.getByText('Please enter your availability before the deadline:')).toBeVisible();
  await press(page, '1 upcoming availability change');
  const changes = page.getByRole('dialog', { name: 'Upcoming changes' });
  await changes.getByRole('button', { name: /After the exams.*Pending/ }).click();
  await expect(heading(page, 'Requests')).toBeVisible();
  await press(page, 'Back');
  await press(page, '1 upcoming availability change');
  const summer = { availabilityId: 'weekly-liam-summer' };
  await sendElsewhere(page, journey, availabilityEndpoints.deleteWeekDayAvailability, summer);
  await comeBack(page);
  await expect(changes, 'nothing is left in it').toBeHidden();

  const add = page.getByRole('button', { name: /^Add an (availability|exception)$/ });
  await expect(add).toHaveCount(2);
  await expect(add.first()).toBeEnabled();
  await page.clock.fastForward(Duration.fromObject({ weeks: 2 }).toMillis());
  await expect(page.getByText('You can no longer change your availability.')).toBeVisible();
  for (const button of await add.all()) await expect(button).toBeDisabled();
});

test.describe('with a phone in Japan', () => {
  test.use({ timezoneId: 'Asia/Tokyo' });

  test('a day off is the same day as at work', async ({ page }) => {
    const exam = now.plus({ days: 10 });
    await open(page);
    const written = exam.toLocaleString(DateTime.DATE_MED_WITH_WEEKDAY);
    await page.getByRole('button', { name: `${written} all day` }).dblclick();
    await expect(heading(page, 'Requests')).toBeVisible();
    await press(page, 'Back');
    await expect(heading(page, 'College term')).toBeVisible();
    if (exam.month !== now.setZone('Asia/Tokyo').month) await press(page, 'Next');
    await expect(day(page, exam)).toHaveAccessibleName(/, Not available, Exception$/);
    await expect(day(page, exam.plus({ days: 1 }))).not.toHaveAccessibleName(/Exception/);
  });
});
