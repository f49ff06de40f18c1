import type { Locator, Page } from '@playwright/test';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';
import type { Role } from '../service/data/people';
import type { Shift } from '../service/data/shifts/Shift';
import { heading, press, state } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { fillLogin } from './signIn';

const ASSIGN = eventActionEndpoints.assign;
const SEND = invitationEndpoints.resend;
const WITHDRAW = invitationEndpoints.withdraw;
const INVITE = invitationEndpoints.invite;
const HOURS = memberEndpoints.getWorkingHours;

async function open(page: Page, objectId: string, role: Role, groupId = 'lafleur') {
  const link = { destination: 'EVENT_DETAIL', objectId, groupId };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, role);
  // What belongs to the shift comes after it.
  await expect(heading(page, 'Open shift')).toBeVisible();
}

const isFor =
  (...names: string[]) =>
  ({ request, rrule }: Shift) =>
    !rrule && names.every((name) => request?.answers?.some((one) => one.memberId.endsWith(name)));
/** Liam and Marcus have not answered yet, Sofía is interested. */
const wanted = () => findShift('liam', 'ANSWER_YES', isFor('liam', 'marcus', 'sofia'));

const menu = (page: Page, name: string) =>
  page.getByRole('button', { name: `Actions: ${name}` }).filter({ visible: true });
/** What the list says below somebody's name. */
const row = (page: Page, name: string): Locator => page.getByText(name).last().locator('..');
async function choose(page: Page, name: string, action: string) {
  await menu(page, name).click();
  await press(page, action);
}

test('a manager follows the invitations, and decides', async ({ page, journey, browser }) => {
  await open(page, wanted(), 'Owner');
  await expect(page.getByText('1 interested / 3 employees invited')).toBeVisible();
  await expect(row(page, 'Liam O’Connor')).not.toContainText('Seen in app');
  await expect(row(page, 'Sofía Navarro')).toContainText('Interested');

  const liam = await openPhone(browser, journey);
  await open(liam, wanted(), 'Employee');
  await press(liam, 'Show your interest ?');
  await press(liam, 'Yes');
  await expect(state(liam, 'Interested, waiting for approval')).toBeVisible();
  await press(page, 'Refresh');
  await expect(page.getByText('2 interested / 3 employees invited')).toBeVisible();
  await expect(row(page, 'Liam O’Connor')).toContainText(/Seen in app.*Interested/s);

  await choose(page, 'Liam O’Connor', 'Assign');
  await press(page, 'Yes');
  await expect(row(page, 'Liam O’Connor')).toContainText(/Selected \(/);
  await expect(page.getByText('3 employees invited', { exact: true })).toBeVisible();
});

test('an invitation goes out again once, and is withdrawn once', async ({ page, journey }) => {
  await open(page, wanted(), 'Owner');
  await journey.fail(SEND, { status: 500 });
  await choose(page, 'Marcus Reid', 'Resend invitation');
  await press(page, 'Yes');
  await press(page, 'OK');
  await expect(row(page, 'Marcus Reid')).not.toContainText('Invitation resent');
  await choose(page, 'Marcus Reid', 'Resend invitation');
  await press(page, 'Yes');
  await expect(row(page, 'Marcus Reid')).toContainText('Invitation resent');
  expect(await journey.requests(SEND)).toHaveLength(2);

  // No button is dead while a slow line brings the question about somebody else.
  await journey.hold(invitationEndpoints.getAffinity);
  await choose(page, 'Sofía Navarro', 'Assign');
  await journey.drop(WITHDRAW, { hasActed: true });
  await choose(page, 'Marcus Reid', 'Cancel Invitation');
  await press(page, 'Yes');
  await press(page, 'OK');
  await expect(page.getByText('1 interested / 2 employees invited')).toBeVisible();
  expect(await journey.requests(WITHDRAW)).toHaveLength(1);
});

test('the second of two managers learns what the first has done', async ({
  page: olivia,
  journey,
  browser,
}) => {
  await open(olivia, wanted(), 'Owner');
  await expect(menu(olivia, 'Marcus Reid')).toBeVisible();
  const andres = await openPhone(browser, journey);
  await open(andres, wanted(), 'Administrator');
  await choose(andres, 'Marcus Reid', 'Cancel Invitation');
  await press(andres, 'Yes');
  await expect(andres.getByText('1 interested / 2 employees invited')).toBeVisible();

  await choose(olivia, 'Marcus Reid', 'Resend invitation');
  await press(olivia, 'Yes');
  await expect(olivia.getByText('Somebody else has changed this meanwhile.')).toBeVisible();
  await press(olivia, 'OK');
  await expect(olivia.getByText('1 interested / 2 employees invited')).toBeVisible();
});

test('whoever comes next can be invited at once', async ({ page, journey }) => {
  const isInPhases = ({ settings }: Shift) => settings?.invitationRuleId === 'rule-phases';
  await open(page, findShift('olivia', 'INVITE_NEXT', isInPhases), 'Owner');
  await page.getByRole('button', { name: /^Invite: / }).dblclick();
  await press(page, 'Yes');
  await expect(page.getByText('0 interested / 3 employees invited')).toBeVisible();
  await expect(heading(page, 'Upcoming Invitations')).toHaveCount(0);
  expect(await journey.requests(INVITE)).toHaveLength(1);
});

test('hundreds of invitations are searched, and ask only for what is seen', async ({
  page,
  journey,
}) => {
  const shift = findShift(
    'philippa',
    'CREATE_INVITATIONS',
    ({ request }) => (request?.answers?.length ?? 0) > 100,
    'markets',
  );
  await open(page, shift, 'In a large company', 'markets');
  await expect(page.getByText('80 interested / 400 employees invited')).toBeVisible();
  await press(page, 'View all invitations');
  await expect(heading(page, '400 employees invited')).toBeVisible();
  const rows = page.getByRole('button', { name: /^Actions: / }).filter({ visible: true });
  await expect(rows.first()).toBeVisible();
  await page.getByRole('searchbox').filter({ visible: true }).fill('zoe wong');
  await expect(rows).toHaveCount(1);
  await expect(page.getByText(/\(\d+h\)/).filter({ visible: true })).toBeVisible();
  expect((await journey.requests(HOURS)).length).toBeLessThan(30);

  await choose(page, 'Zoé Wong', 'Cancel Invitation');
  await press(page, 'Yes');
  await expect(heading(page, '399 employees invited')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('80 interested / 399 employees invited')).toBeVisible();
});

const isOnMarket = ({ marketRequest }: Shift) => !!marketRequest?.applicationIds?.length;

test('candidates apply for a shift, and one of them gets it', async ({ page, journey }) => {
  await open(page, findShift('olivia', 'UNPUBLISH_FROM_MARKET', isOnMarket), 'Owner');
  await page.getByRole('tab', { name: 'Candidates' }).click();
  await expect(page.getByText('4 interested candidates')).toBeVisible();
  await choose(page, 'Sofía Navarro', 'Assign');
  await press(page, 'Yes');
  await expect(page.getByText('Do you want to end the recruitment')).toBeVisible();
  await expect(row(page, 'Sofía Navarro').locator('../..')).toContainText('Assigned');
  await expect(menu(page, 'Sofía Navarro')).toHaveCount(0);
  const body = { memberIds: ['lafleur-sofia'] };
  expect(await journey.requests(ASSIGN)).toMatchObject([{ body }]);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Yes');
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Do you want to end the recruitment')).toBeHidden();
});

test('of hundreds who apply for a shift the first are shown, and more on request', async ({
  page,
}) => {
  const recruitmentStep = { coreStep: 'NEW' };
  const applications = Array.from({ length: 60 }, (_, i) => ({
    _id: `application-${i}`,
    candidate: { _id: `candidate-${i}`, name: `Ada ${i}`, applicationsCount: 1, recruitmentStep },
  }));
  await page.route('**/events/*/candidates', (route) => route.fulfill({ json: { applications } }));
  await open(page, findShift('olivia', 'UNPUBLISH_FROM_MARKET', isOnMarket), 'Owner');
  await page.getByRole('tab', { name: 'Candidates' }).click();
  await expect(page.getByText('60 interested candidates')).toBeVisible();
  for (const count of [25, 50, 60]) {
    await expect(page.getByRole('button', { name: /^Ada / })).toHaveCount(count);
    if (count < 60) await press(page, 'Load more');
  }
  await expect(page.getByRole('button', { name: 'Load more' })).toHaveCount(0);
});
