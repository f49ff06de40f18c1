import type { Locator, Page } from '@playwright/test';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, heading, pick, press } from './elements';
import { findShift } from './findShift';
import { expect, type Journey, test } from './journey';
import { openPhone } from './openPhone';
import { sendElsewhere } from './sendElsewhere';
import { fillLogin, signIn } from './signIn';
import { beginAt } from './time';

const CREATE = eventActionEndpoints.create;
const UPDATE = eventActionEndpoints.update;

// Far from where the shifts are.
test.use({ timezoneId: 'Asia/Tokyo' });

/** "6:00 - 14:00 (8h)" */
const HOURS = /^\d+:\d\d - \d+:\d\d \(/;

const tile = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}`) }).filter({ visible: true });

test('a shift for tomorrow at six is there once, made by keyboard alone', async ({
  page,
  journey,
}) => {
  const enter = (element: Locator) => element.press('Enter');
  const choose = async (title: string, option: string) => {
    await enter(tile(page, title));
    await page.getByRole('dialog').getByRole('radio', { name: option, exact: true }).press('Space');
    // It gives the focus back when it has closed.
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await beginAt(page, journey, { weekday: 2, hour: 15 });
  await signIn(page, 'Owner');
  await enter(page.getByRole('tab', { name: 'Schedule' }));
  await enter(page.getByRole('button', { name: /^Wednesday/ }));
  await enter(page.getByRole('button', { name: 'Add', exact: true }).filter({ visible: true }));
  await enter(page.getByRole('button', { name: 'Create Shift' }));
  await expect(tile(page, 'Start time')).toContainText('6:00');
  await enter(tile(page, 'End time'));
  await page.getByLabel('Time', { exact: true }).fill('14:30');
  await page.keyboard.press('Enter');
  await expect(tile(page, 'End time')).toBeFocused();
  await choose('Team', 'Station kiosk');
  await choose('Position', 'Barista');
  await enter(tile(page, 'Save'));
  await expect(page.getByText('The field is required.')).toBeVisible();
  await enter(tile(page, 'Assign a member'));
  // Before the place's rule is known he stands further down.
  await page.getByRole('searchbox').fill('Noah');
  await page.getByRole('checkbox', { name: 'Noah Weber' }).press('Space');
  await enter(tile(page, 'Select'));
  await expect(tile(page, 'Assign a member')).toBeFocused();

  // Nobody knows whether the shift is there: the next press looks first.
  await journey.drop(CREATE, { hasActed: true });
  await enter(tile(page, 'Save'));
  await dismissAlert(page);
  await enter(tile(page, 'Assign a member'));
  await page.getByRole('checkbox', { name: 'Andrés Romero Díaz' }).press('Space');
  await enter(tile(page, 'Select'));
  await enter(tile(page, 'Save'));
  await expect(page.getByRole('dialog')).toContainText('Created by Olivia Martin');
  await dismissAlert(page);
  await expect(page.getByText('6:00 - 14:30 (8h 30m)').last()).toBeVisible();
  await expect(page.getByText('Noah Weber').last()).toBeVisible();
  expect(await journey.requests(CREATE)).toMatchObject([
    { body: { memberIds: ['lafleur-noah'], timeZone: 'America/Toronto' } },
  ]);
});

test('asks before a new shift books somebody whom a colleague has just given another one', async ({
  page: olivia,
  journey,
  browser,
}) => {
  const andres = await openPhone(browser, journey);
  // By then nobody has a shift yet.
  const day = new Date(Date.now() + 300 * 86_400_000).toISOString().slice(0, 10);
  for (const [page, role] of [
    [olivia, 'Owner'],
    [andres, 'Administrator'],
  ] as const) {
    await signIn(page, role);
    await page.getByRole('tab', { name: 'Schedule' }).click();
    await press(page, 'Add');
    await press(page, 'Create Shift');
    await tile(page, 'Date').click();
    await field(page, 'Date').fill(day);
    await press(page, 'Select');
    for (const [title, option] of [
      ['Team', 'Station kiosk'],
      ['Position', 'Barista'],
    ] as const) {
      await tile(page, title).click();
      await pick(page, option);
    }
    await tile(page, 'Assign a member').click();
    await page.getByRole('checkbox', { name: 'Emma Wilson' }).click();
    await press(page, 'Select');
  }
  await press(andres, 'Save');
  await expect(andres.getByText('New shift')).toBeHidden();

  await press(olivia, 'Save');
  const question = olivia.getByRole('dialog', { name: 'Confirmation' });
  await expect(question).toContainText('Already has a shift at that time');
  await press(olivia, 'No');
  expect(await journey.requests(CREATE)).toHaveLength(1);
  await press(olivia, 'Save');
  await journey.drop(CREATE, { hasActed: true });
  await press(olivia, 'Yes');
  await dismissAlert(olivia);
  // By now she has this very shift, too.
  await press(olivia, 'Save');
  await expect(olivia.getByText('New shift')).toBeHidden();
  expect(await journey.requests(CREATE)).toHaveLength(2);
});

/** Opens the form of such a shift as the owner. */
async function editShift(page: Page, isMeant: NonNullable<Parameters<typeof findShift>[2]>) {
  const objectId = findShift(
    'olivia',
    'EDIT_EVENT',
    (shift) => isMeant(shift) && shift.startsAt > Date.now() + 86_400_000,
  );
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');
  const hours = (await page.getByText(HOURS).first().textContent()) ?? '';
  await press(page, 'Edit');
  await expect(page.getByText('Edit shift')).toBeVisible();
  return { eventId: objectId, hours };
}

const editOpenShift = (page: Page) =>
  editShift(page, ({ rrule, request, memberId }) => !rrule && !!request && !memberId);

/** What happens elsewhere while the form is open. */
const assignElsewhere = (page: Page, journey: Journey, eventId: string, memberId: string) =>
  sendElsewhere(page, journey, eventActionEndpoints.assign, { eventId }, { memberIds: [memberId] });

test('a new note leaves the shift to whoever took it meanwhile', async ({ page, journey }) => {
  const { eventId, hours } = await editOpenShift(page);
  const times = await tile(page, 'Start time').textContent();
  await tile(page, 'Start time').click();
  await press(page, 'Select');
  expect(await tile(page, 'Start time').textContent()).toBe(times);
  await press(page, 'Advanced parameters');
  await field(page, 'Note').first().fill('a'.repeat(501));
  await press(page, 'Advanced parameters');
  // Nothing that is wrong stays folded away.
  await press(page, 'Save');
  await expect(page.getByText('maximum of 500 characters')).toBeVisible();
  await field(page, 'Note').first().fill('Bring an apron');
  await assignElsewhere(page, journey, eventId, 'lafleur-emma');

  await journey.fail(UPDATE, { status: 400, body: { message: 'The week is closed.' } });
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toContainText('The week is closed.');
  await dismissAlert(page);
  await expect(field(page, 'Note').first()).toHaveValue('Bring an apron');
  await press(page, 'Save');
  await expect(page.getByText('Edit shift')).toBeHidden();
  await expect(page.getByText('Emma Wilson').last()).toBeVisible();
  await expect(page.getByText('Bring an apron').last()).toBeVisible();
  await expect(page.getByText(hours).last()).toBeVisible();
});

test('nobody gives a shift away that others have just given', async ({ page, journey }) => {
  const { eventId } = await editOpenShift(page);
  await tile(page, 'Assign a member').click();
  await page.getByRole('radio', { name: 'Noah Weber' }).click();
  await press(page, 'Select');
  await assignElsewhere(page, journey, eventId, 'lafleur-emma');
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toContainText('Updated by Olivia Martin');
  await dismissAlert(page);
  await expect(tile(page, 'Assign a member')).toContainText('Emma Wilson');
  expect(await journey.requests(UPDATE)).toEqual([]);
});

test('a saved form closes with what was opened above it meanwhile', async ({ page, journey }) => {
  await editOpenShift(page);
  await press(page, 'Advanced parameters');
  const release = await journey.hold(UPDATE);
  await press(page, 'Save');
  await expect(field(page, 'Note').first(), 'it would close without it').not.toBeEditable();
  await tile(page, 'Assign a member').press('Enter');
  await expect(page.getByRole('radio', { name: 'Noah Weber' })).toBeVisible();
  await release();
  await expect(page.getByRole('radio', { name: 'Noah Weber' })).toBeHidden();
  await expect(page.getByText('Edit shift')).toBeHidden();
  await page.goBack();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('a series changes as far as was chosen last, though an answer was lost', async ({
  page,
  journey,
}) => {
  const rrule = 'FREQ=WEEKLY;INTERVAL=1;BYDAY=WE';
  await editShift(page, (shift) => !!shift.memberId && shift.rrule === rrule);
  // Whoever only looks at the rule changes no other shift.
  await tile(page, 'Repeat').click();
  await pick(page, 'Weekly on Wednesday');
  await press(page, 'Advanced parameters');
  await field(page, 'Note').first().fill('Bring an apron');
  await journey.drop(UPDATE, { hasActed: true });
  for (const scope of ['This shift only', 'This shift and the following ones']) {
    await press(page, 'Save');
    await page.getByRole('radio', { name: scope }).click();
    await press(page, 'Yes');
    if (scope === 'This shift only') await dismissAlert(page);
  }
  await expect(page.getByText('Edit shift')).toBeHidden();
  const bodies = (await journey.requests(UPDATE)).map(({ body }) => body);
  expect(bodies).toMatchObject([{ note: 'Bring an apron', rrule }, { andTheFollowing: true }]);
});
