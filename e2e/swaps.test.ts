import type { Browser, Page } from '@playwright/test';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { swapEndpoints } from '@/model/scheduling/invitation/endpoints';
import type { Role } from '../service/data/people';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, state } from './elements';
import { findShift } from './findShift';
import { expect, type Journey, test } from './journey';
import { openPhone } from './openPhone';
import { fillLogin } from './signIn';

const OFFERED = swapEndpoints.findAvailableEvents;
const ASK = swapEndpoints.create;
const ANSWER = swapEndpoints.answer;
const SWAP = swapEndpoints.swap;

const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name }).first();
const ticked = (page: Page, name: string) => page.getByRole('checkbox', { name, checked: true });

async function open(page: Page, objectId: string, role?: Role) {
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  if (role) await fillLogin(page, role);
}

/** What stands against a swap depends on the week in which the test runs. */
const warn = (page: Page, ...warningMessages: string[]) =>
  page.route('**/affinity?*', (route) => route.fulfill({ json: { warningMessages } }));

async function openElsewhere(browser: Browser, journey: Journey, shiftId: string, role: Role) {
  const page = await openPhone(browser, journey);
  await warn(page);
  await open(page, shiftId, role);
  return page;
}

test('two phones swap a shift, whatever fails on the way', async ({
  page: liam,
  journey,
  browser,
}) => {
  const isBarista = ({ skillId }: { skillId?: string }) => skillId === 'barista';
  const shiftId = findShift('liam', 'REQUEST_SWAP', isBarista);
  await warn(liam);
  await open(liam, shiftId, 'Employee');
  // Lists draw what is near the screen: here that is all of it.
  await liam.setViewportSize({ width: 390, height: 4000 });

  await press(liam, 'Request a swap');
  const send = liam.getByRole('button', { name: 'Request a swap' }).last();
  await expect(checkbox(liam, 'Sofía Navarro')).toBeVisible();
  const find = await journey.hold(OFFERED);
  await liam.getByRole('searchbox').fill('hadd');
  await checkbox(liam, 'Sofía Navarro').click();
  await find();
  await expect(liam.getByRole('checkbox', { name: 'Marcus Reid' })).toHaveCount(0);
  await checkbox(liam, 'Samira Haddad').click();
  await field(liam, 'Reason').fill('Concert in Ottawa');
  await journey.drop(ASK, { hasActed: true });
  await send.click();
  await dismissAlert(liam);
  await expect(field(liam, 'Reason')).toHaveValue('Concert in Ottawa');
  await expect(ticked(liam, 'Sofía Navarro')).toHaveCount(1);
  await expect(ticked(liam, 'Samira Haddad')).toHaveCount(1);
  await send.click();
  await expect(heading(liam, 'Shift')).toBeVisible();
  await expect(state(liam, 'Swap request awaiting approval from your manager')).toBeVisible();
  const asked = await journey.requests(ASK);
  expect(asked).toMatchObject([{ body: { reason: 'Concert in Ottawa' } }]);

  const samira = await openElsewhere(browser, journey, shiftId, 'Supervisor');
  await press(samira, 'See the request');
  await expect(samira.getByText('Concert in Ottawa').last()).toBeVisible();
  await press(samira, 'Approve');
  await press(samira, 'Yes');

  await press(samira, 'See the offer');
  await press(samira, 'Interested?');
  await expect(samira.getByText('You should select at least a shift.')).toBeVisible();
  await samira.getByRole('checkbox').click();
  await warn(samira, 'Would work 48 hours that week');
  await journey.fail(ANSWER, { status: 500 });
  for (const isOver of [false, true]) {
    await press(samira, 'Interested?');
    await expect(samira.getByText('Would work 48 hours that week')).toBeVisible();
    await press(samira, 'Yes');
    if (isOver) break;
    await dismissAlert(samira);
    await expect(samira.getByRole('checkbox')).toBeChecked();
  }
  await press(samira, 'Understood');
  await expect(state(samira, 'Interested, waiting for final choice')).toBeVisible();

  await press(liam, 'Refresh');
  await press(liam, 'Make my choice');
  await expect(liam.getByRole('radio')).toHaveCount(1);
  await liam.getByRole('radio', { name: 'Samira Haddad' }).click();
  await journey.drop(SWAP, { hasActed: true });
  await press(liam, 'Swap');
  await dismissAlert(liam);
  await expect(liam.getByRole('radio')).toBeChecked();
  await press(liam, 'Swap');
  await expect(heading(liam, 'Waiting for approval')).toBeVisible();
  await press(liam, 'Understood');
  expect(await journey.requests(SWAP)).toHaveLength(1);

  await warn(samira);
  const show = await journey.hold(eventEndpoints.getById);
  await press(samira, 'Refresh');
  await press(samira, 'See the swap');
  await expect(heading(samira, 'Swap request to approve')).toBeVisible();
  const approve = samira.getByRole('button', { name: 'Approve' });
  await expect(approve, 'the choice is not shown yet').toBeHidden();
  await show();
  await approve.click();
  await expect(samira.getByText('Replaces Liam O’Connor')).toBeVisible();
  await press(liam, 'Refresh');
  await expect(liam.getByText('Replaces Liam O’Connor')).toBeVisible();
  const [, otherId = ''] = asked.flatMap(
    ({ body }) => (body as { withEventIds: string[] }).withEventIds,
  );
  await open(liam, otherId);
  await expect(liam.getByText('Replaces Samira Haddad')).toBeVisible();
});

test('tells the second of two managers who has decided, and shows what came of it', async ({
  page: olivia,
  journey,
  browser,
}) => {
  const shiftId = findShift('olivia', 'APPROVE_SWAP_FINAL_CHOICE');
  await warn(olivia);
  await open(olivia, shiftId, 'Owner');
  const andres = await openElsewhere(browser, journey, shiftId, 'Administrator');
  await press(olivia, 'See the swap');
  // Whoever hears of the decision before he presses is led to the shift at once.
  await expect(andres.getByRole('button', { name: 'See the swap' })).toBeVisible();
  const answer = andres.waitForResponse((one) => new URL(one.url()).pathname.endsWith(shiftId));
  await press(andres, 'See the swap');
  await answer;
  await press(andres, 'Decline');
  await field(andres, 'Note').fill('Too few at the station');

  await press(olivia, 'Approve');
  await expect(olivia.getByText('Replaces Emma')).toBeVisible();
  await press(andres, 'Yes');
  await expect(andres.getByText(/^Updated by Olivia Martin/)).toBeVisible();
  await dismissAlert(andres);
  await expect(andres.getByText('Replaces Emma')).toBeVisible();
});

test('leaves the choice when the last colleague takes the offer back', async ({
  page: liam,
  journey,
  browser,
}) => {
  const shiftId = findShift('liam', 'SWAP_FINAL_CHOICE');
  await warn(liam);
  await open(liam, shiftId, 'Employee');
  await press(liam, 'Make my choice');
  await liam.getByRole('radio').click();

  const samira = await openElsewhere(browser, journey, shiftId, 'Supervisor');
  await press(samira, 'See the offer');
  await press(samira, 'Decline');
  await expect(state(samira, 'Declined, interested now?')).toBeVisible();

  await press(liam, 'Swap');
  await dismissAlert(liam);
  await expect(heading(liam, 'Shift')).toBeVisible();
  await expect(liam.getByText('Refused').last()).toBeVisible();
});

test('shows a colleague the shift that he has got at once', async ({ page }) => {
  const isFree = ({ settings }: { settings?: { subsApproval?: boolean } }) =>
    settings?.subsApproval === false;
  await warn(page);
  await open(page, findShift('liam', 'ANSWER_SWAP', isFree), 'Employee');
  await press(page, 'See the offer');
  await page.getByRole('checkbox').click();
  await press(page, 'Interested?');
  await press(page, 'See the shift');
  await expect(page.getByText('Replaces Sofía Navarro').last()).toBeVisible();
});

test('leaves a colleague where he went while his answer was on its way', async ({
  page,
  journey,
}) => {
  await open(page, findShift('liam', 'ANSWER_SWAP'), 'Employee');
  await press(page, 'See the offer');
  const release = await journey.hold(ANSWER);
  await press(page, 'Decline');
  await press(page, 'Close');
  // No button waits for it.
  await press(page, 'See the offer');
  await expect(page.getByRole('button', { name: 'Decline' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'See the offer' })).toBeVisible();
  await release();
  await expect(page.getByText('Declined').first()).toBeVisible();
  await expect(heading(page, 'Shift')).toBeVisible();
});

test('a colleague who thinks better of it need not wait for the first answer', async ({
  page,
  journey,
}) => {
  await warn(page);
  await open(page, findShift('liam', 'ANSWER_SWAP'), 'Employee');
  await press(page, 'See the offer');
  const release = await journey.hold(ANSWER);
  await press(page, 'Decline');
  await page.getByRole('checkbox').first().click();
  await press(page, 'Interested?');
  await release();
  await press(page, 'Understood');
  await expect(state(page, 'Interested, waiting for final choice')).toBeVisible();
});
