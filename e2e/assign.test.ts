import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { availabilityEndpoints } from '@/model/scheduling/availability/endpoints';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import type { Role } from '../service/data/people';
import { dismissAlert } from './dismissAlert';
import { heading, press } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { fillLogin } from './signIn';

const AFFINITIES = invitationEndpoints.getAffinities;
const AVAILABILITIES = availabilityEndpoints.getScheduleAvailabilities;
const ASSIGN = eventActionEndpoints.assign;

test.use({ timezoneId: 'Asia/Tokyo' });

test('gives a series to whom was picked before a search, after a first attempt failed', async ({
  page,
  journey,
}) => {
  const objectId = findShift('olivia', 'ASSIGN', ({ rrule }) => !!rrule);
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');
  await press(page, 'Actions');
  await press(page, 'Assign');

  const member = (name: string) => page.getByRole('radio', { name });
  await member('Emma Wilson').click();
  const release = await journey.hold(AFFINITIES);
  const searches = async () =>
    (await journey.requests(AFFINITIES)).map(({ body }) => (body as { q: string }).q);
  await page.getByRole('searchbox').fill('marcus');
  await expect.poll(searches).toEqual(['', 'marcus']);
  await page.getByRole('searchbox').fill('liam');
  await expect.poll(searches).toEqual(['', 'marcus', 'liam']);
  await release();
  await expect(page.getByRole('radio')).toHaveCount(2);
  await expect(member('Liam O’Connor')).not.toBeChecked();
  await expect(member('Emma Wilson')).toBeChecked();

  // The week of the shift begins on a Sunday, where it takes place.
  const [asked] = await journey.requests(AFFINITIES);
  const { startsAt } = (asked?.body ?? {}) as { startsAt: number };
  const monday = DateTime.fromMillis(startsAt, { zone: 'America/Toronto' })
    .plus({ days: 1 })
    .startOf('week');
  const week = { fromDate: +monday.minus({ days: 1 }), toDate: +monday.plus({ days: 6 }) - 1 };
  await expect
    .poll(() => journey.requests(AVAILABILITIES))
    .toMatchObject([{ body: week }, { body: week }]);

  await press(page, 'Assign');
  await page.getByRole('radio', { name: 'This shift and the following ones' }).click();
  await journey.fail(ASSIGN, { status: 500 });
  await press(page, 'Yes');
  await expect(page.getByText('Out of order')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Yes');
  await expect(heading(page, 'Shift')).toBeVisible();
  await expect(page.getByText('Emma Wilson').last()).toBeVisible();
  const body = { memberIds: [expect.stringContaining('emma')], andTheFollowing: true };
  expect(await journey.requests(ASSIGN)).toMatchObject([{ body }, { body }]);
});

test('leaves a shift to whom a colleague has just given it', async ({
  page: olivia,
  journey,
  browser,
}) => {
  const objectId = findShift('olivia', 'ASSIGN', ({ rrule }) => !rrule);
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  const andres = await openPhone(browser, journey);
  const managers = [
    [olivia, 'Owner', 'Olivia Martin'],
    [andres, 'Administrator', 'Andrés Romero Díaz'],
  ] as const;
  for (const [page, role, name] of managers) {
    await page.goto(`/?${new URLSearchParams(link)}`);
    await fillLogin(page, role);
    await press(page, 'Actions');
    await press(page, 'Assign');
    await page.getByRole('radio', { name }).click();
  }
  await press(andres, 'Assign');
  await expect(heading(andres, 'Shift')).toBeVisible();

  await press(olivia, 'Assign');
  await expect(olivia.getByText(/^Updated by Andrés Romero Díaz/)).toBeVisible();
  await dismissAlert(olivia);
  await expect(heading(olivia, 'Shift')).toBeVisible();
  await expect(olivia.getByText('Andrés Romero Díaz').last()).toBeVisible();
  expect(await journey.requests(ASSIGN)).toHaveLength(1);
});

test('asks before somebody is booked twice, whom a colleague has just given another shift', async ({
  page: olivia,
  journey,
  browser,
}) => {
  const choose = async (page: Page, role: Role, objectId: string) => {
    const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
    await page.goto(`/?${new URLSearchParams(link)}`);
    await fillLogin(page, role);
    await press(page, 'Actions');
    await page.getByRole('button', { name: /^(Assign|Reassign)$/ }).click();
    await page.getByRole('radio', { name: 'Noah Weber' }).click();
  };
  const first = findShift('olivia', 'ASSIGN', ({ rrule }) => !rrule);
  const atSameTime = findShift(
    'olivia',
    'REASSIGN',
    ({ rrule, skillId }) => !rrule && skillId === 'driver',
  );
  await choose(olivia, 'Owner', first);
  const andres = await openPhone(browser, journey);
  await choose(andres, 'Administrator', atSameTime);
  await press(andres, 'Reassign');
  await expect(heading(andres, 'Shift')).toBeVisible();

  await press(olivia, 'Assign');
  const question = olivia.getByRole('dialog', { name: 'Confirmation' });
  await expect(question).toContainText('Already has a shift at that time');
  await press(olivia, 'No');
  expect(await journey.requests(ASSIGN)).toHaveLength(1);
  const assign = async () => {
    await press(olivia, 'Assign');
    await press(olivia, 'Yes');
  };
  await journey.fail(ASSIGN, { status: 400, body: { message: 'Too late' } });
  const release = await journey.hold(ASSIGN);
  await assign();
  await expect(olivia.getByRole('button', { name: 'Assign' })).toBeDisabled();
  // Whoever goes back too soon would have to find him again.
  await olivia.goBack();
  await press(olivia, 'Close');
  await release();
  await expect(olivia.getByRole('dialog')).toContainText('Too late');
  await dismissAlert(olivia);
  await expect(olivia.getByRole('radio', { name: 'Noah Weber' })).toBeChecked();
  await assign();
  await expect(heading(olivia, 'Shift')).toBeVisible();
  await expect(olivia.getByText('Noah Weber').last()).toBeVisible();
  expect(await journey.requests(ASSIGN)).toHaveLength(3);
});
