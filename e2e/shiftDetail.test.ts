import type { Page } from '@playwright/test';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { eventActionEndpoints, eventEndpoints } from '@/model/scheduling/event/endpoints';
import { serviceUrl } from './addresses';
import type { Shift } from '../service/data/shifts/Shift';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, state } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { fillLogin } from './signIn';

const SHIFT = eventEndpoints.getById;
const NOTE = eventActionEndpoints.updateEmployeeNote;
const COMPLETE = clockingEndpoints.completeTask;
const REQUIREMENTS = eventEndpoints.getQualifications;
const TASKS = eventEndpoints.getTasks;

// Shifts are read from everywhere, and take place where they are.
test.use({ timezoneId: 'Asia/Tokyo' });

async function follow(page: Page, objectId: string) {
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
}

async function open(page: Page, objectId: string, role: Parameters<typeof fillLogin>[1]) {
  await follow(page, objectId);
  await fillLogin(page, role);
}

const more = (page: Page) => page.getByRole('button', { name: 'More information' });
const own = () => findShift('liam', 'REQUEST_SWAP', ({ internalNote }) => !!internalNote);

/** What only some may see of a shift, or do with it. */
const confidential = {
  note: 'Note from Marcus Reid',
  internalNote: 'Internal note from Samira Haddad',
  addNote: 'Add note',
  swap: 'Request a swap',
  publication: 'Publish parameters',
};
type Part = keyof typeof confidential;

for (const [who, role, parts, mayEdit] of [
  ['its member', 'Employee', ['note', 'addNote', 'swap'], false],
  ['a colleague', 'In seven companies', ['note'], false],
  ['the supervisor', 'Supervisor', ['note', 'internalNote', 'publication'], true],
  ['the owner', 'Owner', ['note', 'internalNote', 'publication'], true],
] as [string, Parameters<typeof fillLogin>[1], Part[], boolean][])
  test(`shows ${who} what is for them`, async ({ page }) => {
    await open(page, own(), role);
    if (role === 'In seven companies') await press(page, 'Lafleur Bakery');
    await expect(more(page)).toBeVisible();
    await expect(page.getByText(/^(6:30 - 14:30|12:00 - 20:00) \(8h\)$/)).toBeVisible();
    const shown = [];
    for (const [part, text] of Object.entries(confidential))
      if (await page.getByText(text, { exact: true }).isVisible()) shown.push(part);
    expect(shown).toEqual(parts);
    await expect(page.getByRole('button', { name: 'Edit' })).toHaveCount(mayEdit ? 1 : 0);
  });

test('closes for the manager of another team', async ({ page }) => {
  await open(page, own(), 'Team manager');
  await dismissAlert(page);
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('closes when the shift is deleted meanwhile', async ({ page, journey }) => {
  await open(page, own(), 'Employee');
  await expect(more(page)).toBeVisible();
  await journey.fail(SHIFT, { status: 404, body: { message: 'This shift was deleted.' } });
  await press(page, 'Refresh');
  await expect(page.getByRole('dialog')).toContainText('This shift was deleted.');
  await dismissAlert(page);
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('takes an answer at once, and shows no button that would still move', async ({
  page,
  journey,
}) => {
  const release = await journey.hold(REQUIREMENTS);
  await open(page, findShift('liam', 'ANSWER_YES'), 'Employee');
  await press(page, 'Show your interest ?');
  await expect(more(page)).toBeHidden();
  await release();
  await field(page, 'Note').fill('Until 14:00 at most');
  await press(page, 'Yes');
  await expect(state(page, 'Interested, waiting for approval')).toBeVisible();
  await expect(more(page)).toBeVisible();

  await press(page, 'Show your interest');
  await expect(field(page, 'Note')).toHaveValue('Until 14:00 at most');
});

test('keeps a note that got through though its answer was lost', async ({ page, journey }) => {
  await open(page, own(), 'Employee');
  await press(page, 'Add note');
  await field(page, 'Employee note').fill('I bring the keys.');
  await journey.drop(NOTE, { hasActed: true });
  await press(page, 'Save');
  await press(page, 'OK');
  await press(page, 'Save');
  await expect(field(page, 'Employee note')).toBeHidden();
  await expect(page.getByText('I bring the keys.')).toBeVisible();

  await page.getByRole('button', { name: 'Actions' }).last().click();
  await press(page, 'Delete note');
  await expect(page.getByRole('button', { name: 'Add note' })).toBeVisible();
});

test('keeps a note that came from another device while somebody wrote one here', async ({
  page,
  context,
}) => {
  const note = (device: Page) => field(device, 'Employee note');
  await open(page, own(), 'Employee');
  await press(page, 'Add note');
  const other = await context.newPage();
  await follow(other, own());
  await press(other, 'Add note');
  await note(other).fill('I leave at two.');
  await press(other, 'Save');
  await expect(note(other)).toBeHidden();

  await page.bringToFront();
  await note(page).fill('I bring the keys.');
  await press(page, 'Save');
  await press(page, 'OK');
  await expect(note(page)).toHaveValue('I leave at two.\n\nI bring the keys.');
  await press(page, 'Save');
  await expect(note(page)).toBeHidden();
  await expect(page.getByText('I leave at two.')).toContainText('I bring the keys.');
});

test('asks how long a task has taken before it is ticked off', async ({ page, journey }) => {
  const hasTasks = ({ tasks, startsAt }: { tasks?: unknown[]; startsAt: number }) =>
    !!tasks && startsAt > Date.now();
  const goOn = await journey.interrupt(TASKS);
  await open(page, findShift('olivia', 'EDIT_EVENT', hasTasks), 'Owner');
  await expect(page.getByRole('alert')).toHaveText('Out of order');
  await goOn();
  await press(page, 'Tasks (3)');
  const task = page.getByRole('checkbox', { name: 'Set up the terrace' });
  await task.click();
  await press(page, 'OK');
  await expect(page.getByText('Duration is required')).toBeVisible();
  await press(page, 'Duration 0m');
  await page.getByRole('radio', { name: '25 minutes' }).click();
  await press(page, 'Select');
  await press(page, 'OK');
  await expect(task).toBeChecked();
  await expect(page.getByText('Reported: 25m')).toBeVisible();
  expect(await journey.requests(COMPLETE)).toMatchObject([{ body: { durationInM: 25, note: '' } }]);
  await task.click();
  await expect(task).not.toBeChecked();
});

test('whoever changes the note of a task types on at once', async ({ page }) => {
  await open(
    page,
    findShift('liam', 'REQUEST_SWAP', ({ tasks }) => !!tasks),
    'Employee',
  );
  await press(page, 'Tasks (3)');
  await page.getByRole('button', { name: /^View details: Set up the terrace/ }).click();
  const note = field(page, 'Note');
  await page.getByRole('button', { name: 'Add note' }).last().click();
  await note.fill('Two');
  await press(page, 'Save');
  await page.getByRole('button', { name: 'Actions' }).last().click();
  await press(page, 'Modify');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(note).toBeFocused();
  await page.keyboard.type(' chairs');
  await expect(note).toHaveValue('Two chairs');
});

test('says that nobody knows what a shift requires, and asks again', async ({ page, journey }) => {
  const goOn = await journey.interrupt(REQUIREMENTS);
  const isDemanding = ({ qualifications }: Shift) => !!qualifications;
  await open(page, findShift('olivia', 'EDIT_EVENT', isDemanding), 'Owner');
  await expect(page.getByRole('alert')).toHaveText('Out of order');
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await goOn();
  await expect(page.getByText('• Food hygiene')).toBeVisible();
});

test('tells why a request was refused, though the shift itself had been approved', async ({
  page,
}) => {
  await page.route(/\/v1\/groups\/\w+\/events\/[^/]+\?/, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    const response = await route.fetch({ url: serviceUrl + pathname + search });
    const { events, ...lists } = (await response.json()) as { events: object[] };
    const refused = { status: ApprovalStatus.REFUSED, refusalReason: 'Call me first' };
    const request = { type: EventRequestType.Replacement, approvalState: refused };
    const approvalState = { status: ApprovalStatus.APPROVED };
    const json = { ...lists, events: events.map((one) => ({ ...one, approvalState, request })) };
    await route.fulfill({ response, json });
  });
  await open(page, own(), 'Employee');
  await expect(page.getByText('Call me first')).toBeVisible();
});

test('opens a shift though its answers leave out what is empty', async ({ page }) => {
  await page.route(/\/v1\/groups\/\w+\/(events|clockings|members)\//, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    const response = await route.fetch({ url: serviceUrl + pathname + search });
    const body = (await response.text()).replace(/"\w+":\[\],|,"\w+":\[\](?=})|"\w+":\[\]/g, '');
    await route.fulfill({ response, body });
  });
  const holders = /genevieve|chloe|jean-philippe|noah/;
  const isUnmet = ({ qualifications, memberId = '' }: Shift) =>
    !!qualifications && !!memberId && !holders.test(memberId);
  await open(page, findShift('olivia', 'EDIT_EVENT', isUnmet), 'Owner');
  await expect(heading(page, 'Shift')).toBeVisible();
  await expect(page.getByText('Missing', { exact: true })).toBeVisible();
});
