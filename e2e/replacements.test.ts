import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import { invitationEndpoints, replacementEndpoints } from '@/model/scheduling/invitation/endpoints';
import { premiumEndpoints } from '@/model/scheduling/premium/endpoints';
import type { Role } from '../service/data/people';
import { serviceUrl } from './addresses';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, state } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { fillLogin, signIn } from './signIn';

const REQUEST = replacementEndpoints.create;
const DECIDE = replacementEndpoints.approveRequest;
const INVITE = invitationEndpoints.invite;
const AFFINITIES = invitationEndpoints.getAffinities;

async function open(page: Page, objectId: string, role: Role) {
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, role);
}

/** One of Liam's shifts of next week. */
function findOwnShift() {
  const today = DateTime.local({ zone: 'America/Toronto' }).startOf('day');
  const sunday = today.plus({ days: 7 - (today.weekday % 7) });
  return findShift(
    'liam',
    'REQUEST_REPLACEMENT',
    ({ startsAt }) => startsAt > +sunday && startsAt < +sunday.plus({ weeks: 1 }),
  );
}

test('an employee asks for a replacement, and both phones show who works instead', async ({
  page: liam,
  journey,
  browser,
}) => {
  const shiftId = findOwnShift();
  await open(liam, shiftId, 'Employee');
  const date = await liam.getByText(/^\w+day, \w+ \d+, \d{4}$/).innerText();
  await press(liam, 'Request a replacement');
  const reason = field(liam, 'Reason (optional)');
  await reason.fill('My daughter is ill');
  await journey.fail(REQUEST, { status: 500 });
  await press(liam, 'Request a replacement');
  await dismissAlert(liam);
  await expect(reason).toHaveValue('My daughter is ill');
  await journey.drop(REQUEST, { hasActed: true });
  await press(liam, 'Request a replacement');
  await dismissAlert(liam);
  await press(liam, 'Request a replacement');
  // His next shifts, beneath it, may say so too.
  await expect(liam.getByText('Replacement request, waiting approval').last()).toBeVisible();
  expect(await journey.requests(REQUEST)).toHaveLength(2);

  const olivia = await openPhone(browser, journey);
  // What the shift has holds.
  await journey.fail(premiumEndpoints.getApplicable, { status: 500, times: 20 });
  await open(olivia, shiftId, 'Owner');
  await press(olivia, 'Approve the request');
  await expect(field(olivia, 'Reason (optional)')).toHaveValue('My daughter is ill');
  await olivia.getByRole('radio', { name: 'Assignment' }).click();
  await press(olivia, 'Approve the request');
  await expect(olivia.getByText('The field is required.')).toBeVisible();
  // What closes or sends the form is in the same place as the buttons of the screen above it.
  await olivia.getByRole('button', { name: /^Assigned employee/ }).click();
  await olivia.getByRole('button', { name: 'Back' }).filter({ visible: true }).dblclick();
  await olivia.getByRole('button', { name: /^Assigned employee/ }).click();
  const memberIdsToExclude = ['lafleur-liam'];
  await expect
    .poll(() => journey.requests(AFFINITIES))
    .toContainEqual(
      expect.objectContaining({ body: expect.objectContaining({ memberIdsToExclude }) }),
    );
  await olivia.getByRole('radio', { name: 'Andrés Romero Díaz' }).click();
  await olivia.getByRole('button', { name: 'Select' }).dblclick();
  await journey.fail(DECIDE, { status: 500 });
  await press(olivia, 'Approve the request');
  await dismissAlert(olivia);
  await expect(olivia.getByText('Andrés Romero Díaz')).toBeVisible();
  await olivia.getByRole('button', { name: 'Approve the request' }).dblclick();
  await expect(heading(olivia, 'Replacement')).toBeVisible();
  const body = { isApproved: true, withMemberId: 'lafleur-andres' };
  await expect.poll(() => journey.requests(DECIDE)).toMatchObject([{ body }, { body }]);

  for (const page of [liam, olivia]) {
    await press(page, 'Close');
    await page.getByRole('tab', { name: 'Schedule' }).click();
    await press(page, 'Next');
    await press(page, date);
    await expect(page.getByRole('button', { name: 'Andrés Romero Díaz' })).toBeVisible();
  }
});

test('whoever leads only another team asks like everybody else', async ({ page }) => {
  await page.route('**/groups/lafleur/permissions/', async (route) => {
    const { pathname } = new URL(route.request().url());
    const answer = await route.fetch({ url: `${serviceUrl}${pathname}` });
    const roles = (await answer.json()) as object[];
    const permissions = { resources: { EVENT: { access: ['VIEW', 'EDIT'] } } };
    const [scope, metadata] = [['lafleur', 'team-station'], { teamId: 'team-station' }];
    await route.fulfill({ json: [...roles, { name: 'MANAGER', scope, metadata, permissions }] });
  });
  await open(page, findOwnShift(), 'Employee');
  await press(page, 'Request a replacement');
  await expect(field(page, 'Reason (optional)')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Assignment' })).toHaveCount(0);
});

test('decides about the whole shift, not about what a list knows of it', async ({
  page,
  journey,
}) => {
  await journey.fail(invitationEndpoints.getAllRules, { status: 500, times: 99 });
  await signIn(page, 'Owner');
  await page.getByRole('button', { name: /^\d+ Requests to approve/ }).click();
  await page.route(/\/events\/[^/]+\?/, (route) => route.abort());
  await page.getByRole('button', { name: 'Approve the request' }).first().click();
  await expect(page.getByText('Check your internet connection')).toBeVisible();
  await expect(page.getByRole('switch', { name: 'Needs approval' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Refresh' }).last().click();
  await page.unrouteAll();
  await expect(page.getByRole('switch', { name: 'Needs approval' })).toBeVisible();
  // Nobody chooses a rule anew because the shift's own has no name yet.
  await expect(page.getByText('Invitation rule')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Invitation rule/ })).toHaveCount(0);
});

test('of two managers who decide, the second learns what the first has done', async ({
  page: olivia,
  journey,
  browser,
}) => {
  const shiftId = findShift('olivia', 'APPROVE_REQUEST');
  await open(olivia, shiftId, 'Owner');
  await press(olivia, 'Approve the request');
  await olivia.getByRole('switch', { name: 'Needs approval' }).click();

  const andres = await openPhone(browser, journey);
  await open(andres, shiftId, 'Administrator');
  await press(andres, 'Actions');
  await andres.getByRole('dialog').getByRole('button', { name: 'Decline the request' }).click();
  await press(andres, 'Yes');
  await expect(state(andres, 'Declined')).toBeVisible();

  await press(olivia, 'Approve the request');
  await expect(olivia.getByRole('dialog')).toContainText('Updated by Andrés Romero Díaz');
  await dismissAlert(olivia);
  await expect(heading(olivia, 'Shift')).toBeVisible();
  await expect(state(olivia, 'Declined')).toBeVisible();
});

test('invites whom a manager has ticked in several searches, though it fails at first', async ({
  page,
  journey,
}) => {
  const isOpen = ({ skillId, rrule }: { skillId: string; rrule?: string }) =>
    skillId === 'barista' && !rrule;
  await open(page, findShift('olivia', 'CREATE_INVITATIONS', isOpen), 'Owner');
  await press(page, 'Actions');
  await page.getByRole('dialog').getByRole('button', { name: 'Invite more' }).click();
  const member = (name: string) => page.getByRole('checkbox', { name }).filter({ visible: true });
  const search = page.getByRole('searchbox').filter({ visible: true });
  await search.fill('nobody');
  await press(page, 'Show all');
  await member('Chloé Bélanger').click();

  const release = await journey.hold(AFFINITIES);
  await search.fill('die');
  const searches = async () =>
    (await journey.requests(AFFINITIES)).map(({ body }) => (body as { q: string }).q);
  await expect.poll(searches).toContain('die');
  await search.pressSequentially('go');
  await release();
  await expect(member('Chloé Bélanger')).toBeHidden();
  await member('Diego Fernández').click();
  await expect(page.getByText('2 Employees will be invited')).toBeVisible();
  await search.fill('');
  await expect(member('Chloé Bélanger')).toBeChecked();

  const invite = async () => {
    await press(page, 'Invite more');
    await press(page, 'Yes');
  };
  await journey.fail(INVITE, { status: 400, body: { message: 'Too late' } });
  await invite();
  await dismissAlert(page);
  await journey.drop(INVITE, { hasActed: true });
  await invite();
  await dismissAlert(page);
  await expect(member('Chloé Bélanger')).toBeChecked();
  await expect(member('Diego Fernández')).toBeChecked();
  await invite();
  await expect(heading(page, 'Open shift')).toBeVisible();
  const body = { memberIds: ['lafleur-chloe', 'lafleur-diego'] };
  expect(await journey.requests(INVITE)).toMatchObject([{ body }, { body }]);
  const row = (name: string) => page.getByText(name).last().locator('..');
  await expect(row('Chloé Bélanger')).toContainText('Fallback invitation');
  await expect(row('Liam O’Connor')).not.toContainText('Fallback invitation');
});
