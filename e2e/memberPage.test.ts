import type { Page } from '@playwright/test';
import { accountEndpoints } from '@/model/account/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { Role } from '../service/data/people';
import { serviceUrl } from './addresses';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, tab } from './elements';
import { findShift } from './findShift';
import { expect, test } from './journey';
import { sendElsewhere } from './sendElsewhere';
import { fillLogin } from './signIn';

const MEMBER = memberEndpoints.update;
const NOTES = memberEndpoints.getNotes;
const NEW_NOTE = memberEndpoints.createNote;
const DEACTIVATION = memberEndpoints.requestArchive;
const SETTINGS = accountEndpoints.updateNotificationSettings;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const box = (page: Page, name: string) => page.getByRole('checkbox', { name });

async function openLiam(page: Page, role: Role) {
  const link = { destination: 'PROFILE', objectId: 'lafleur-liam', groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, role);
  await expect(page.getByRole('tab', { name: 'Settings', selected: true })).toBeVisible();
}

for (const [viewer, role, title, tabs] of [
  ['the person', 'Employee', 'My Profile', ['Profile', 'Preferences']],
  ['a co-worker', 'With news', "Liam's profile", []],
  ['a manager of another team', 'Team manager', "Liam's profile", []],
  ['an administrator', 'Owner', "Liam's profile", ['Profile', 'Info', 'Preferences']],
] as const)
  test(`${viewer} sees what is theirs to see`, async ({ page, journey }) => {
    await openLiam(page, role);
    await expect(heading(page, title)).toBeVisible();
    await expect(page).toHaveTitle(new RegExp(`${title} – Tandro$`));
    for (const name of ['Profile', 'Info', 'Preferences'])
      await expect(tab(page, name)).toHaveCount(tabs.some((one) => one === name) ? 1 : 0);
    await expect(button(page, 'Actions')).toHaveCount(role === 'Employee' ? 1 : 0);
    expect(await journey.requests(NOTES)).toEqual([]);
  });

test('the page opens above a shift, and leads back to it', async ({ page }) => {
  const objectId = findShift('liam', 'ANSWER_YES', ({ rrule, request }) =>
    Boolean(!rrule && request?.answers?.some(({ memberId }) => memberId === 'lafleur-marcus')),
  );
  const link = { destination: 'EVENT_DETAIL', objectId, groupId: 'lafleur' };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await fillLogin(page, 'Owner');
  await press(page, 'Actions: Marcus Reid');
  await press(page, 'View Profile');
  await expect(heading(page, "Marcus's profile")).toBeVisible();
  await tab(page, 'Info').click();
  await expect(button(page, 'Hourly wage $29.50')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('3 employees invited')).toBeVisible();
});

test('a notification opens somebody else’s page afresh, or the availability above it', async ({
  page,
}) => {
  // Two are about an availability: make the first one about the membership.
  await page.route('**/notifications?*', async (route) => {
    const { pathname, search } = new URL(route.request().url());
    const response = await route.fetch({ url: serviceUrl + pathname + search });
    const body = (await response.text()).replace('AVAILABILITY_APPROVED', 'MEMBER_UPDATED');
    await route.fulfill({ response, body });
  });
  // Both stand in sight: a list that has just been scrolled may lose a press.
  await page.setViewportSize({ width: 390, height: 1400 });
  await openLiam(page, 'Owner');
  await tab(page, 'Info').click();
  const notices = page.getByRole('tab', { name: /^Notifications/ });
  await notices.click();
  const approved = button(page, /Availability approved/);
  await approved.first().click();
  await expect(heading(page, 'My Profile')).toBeVisible();
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');

  await notices.click();
  await approved.nth(1).click();
  await expect(heading(page, 'My Availability')).toBeVisible();
  await press(page, 'Close');
  await expect(heading(page, 'My Profile')).toBeVisible();
});

test('people ask for a copy of their data at an address that can be one', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Employee');
  await press(page, 'Actions');
  await press(page, 'Request a copy of your data');
  const address = field(page, 'Email');
  await expect(address).toHaveValue('liam@lafleur.example');
  await address.fill('liam@home');
  await press(page, 'Submit');
  await expect(page.getByText('The field must contain a valid email address.')).toBeVisible();
  await address.fill('liam@home.example');
  await press(page, 'Submit');
  await dismissAlert(page, 'Request sent successfully');
  const [request, ...others] = await journey.requests(memberEndpoints.requestData);
  expect(others).toEqual([]);
  expect(request?.body).toEqual({ contactEmail: 'liam@home.example' });
});

test('whoever asks to be deactivated says why, and hears once that has arrived', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Employee');
  const ask = async () => {
    await press(page, 'Actions');
    await press(page, 'Ask to deactivate your account');
  };
  await ask();
  await press(page, 'No');
  await expect(heading(page, 'My Profile')).toBeVisible();

  await ask();
  await press(page, 'Yes');
  await press(page, 'Confirm');
  await expect(page.getByText('The field is required.')).toBeVisible();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await field(page, 'Reason').fill('I move to Québec');
  await journey.fail(DEACTIVATION, { status: 500 });
  await press(page, 'Confirm');
  await dismissAlert(page);
  await expect(field(page, 'Reason')).toHaveValue('I move to Québec');
  await button(page, 'Confirm').dblclick();
  const sent = page.getByRole('dialog', { name: 'Request sent successfully' });
  await sent.getByRole('button', { name: 'Done' }).click();
  await expect(sent).toBeHidden();
  await expect(heading(page, 'My Profile')).toBeVisible();
  const notes = (await journey.requests(DEACTIVATION)).map(({ body }) => body);
  expect(notes).toEqual([{ note: 'I move to Québec' }, { note: 'I move to Québec' }]);

  // A link has opened the page; the way back leads to the settings all the same.
  await press(page, 'Back');
  await expect(button(page, 'Logout')).toBeVisible();
});

test('a wage that could not be saved is still to be saved, and does not look saved', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Supervisor');
  await tab(page, 'Info').click();
  await button(page, 'Hourly wage').click();
  const wage = field(page, 'Hourly wage');
  await wage.fill('1,2,5');
  await expect(button(page, 'Save')).toBeDisabled();
  await wage.fill('19,5');
  await journey.fail(MEMBER, { status: 400 });
  await press(page, 'Save');
  await dismissAlert(page, 'Alert');
  await expect(wage).toHaveValue('19,5');
  await press(page, 'Cancel');
  await expect(button(page, 'Hourly wage $18.50')).toBeVisible();

  await button(page, 'Hourly wage').click();
  await wage.fill('19,5');
  const answer = await journey.hold(MEMBER);
  await button(page, 'Save').dblclick();
  await expect(button(page, 'Cancel')).toBeDisabled();
  await answer();
  await expect(button(page, 'Hourly wage $19.50')).toBeVisible();
  const bodies = (await journey.requests(MEMBER)).map(({ body }) => body);
  expect(bodies).toEqual([{ hourlyWage: 19.5 }, { hourlyWage: 19.5 }]);
});

test('a number is corrected at once, before the page tells how it was stored', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Owner');
  const phone = button(page, /^Phone/).first();
  const type = async (number: string) => {
    await phone.click();
    await field(page, 'Phone').fill(number);
  };
  await type('514 555-0171');
  const answer = await journey.hold(MEMBER);
  await press(page, 'Save');
  await expect.poll(() => journey.requests(MEMBER)).toHaveLength(1);
  const release = await journey.hold(memberEndpoints.get);
  await answer();
  await expect(page.getByRole('dialog')).toBeHidden();
  await type('514 555-0172');
  await release();
  await press(page, 'Save');
  await expect(phone).toHaveText(/555-0172/);
});

test('boxes that are ticked quickly all count, and one that fails goes back alone', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Employee');
  await tab(page, 'Preferences').click();
  const [shifts, messages] = [box(page, 'Shifts: Email'), box(page, 'Messages: Email')];
  await expect(shifts).toBeChecked();
  const answer = await journey.hold(SETTINGS);
  await shifts.click();
  await messages.click();
  await expect(shifts).not.toBeChecked();
  await expect(messages).not.toBeChecked();
  await journey.fail(SETTINGS, { status: 500 });
  await answer();
  await dismissAlert(page);
  await expect(shifts).toBeChecked();
  await expect(messages).not.toBeChecked();
  const saved = async () => (await journey.requests(SETTINGS))[1]?.body;
  await expect.poll(saved).toMatchObject({
    categories: expect.arrayContaining([
      expect.objectContaining({ code: 'EVENTS', email: true }),
      expect.objectContaining({ code: 'CHAT', email: false }),
    ]) as unknown,
  });

  // The last box that is left closes the list of kinds with it.
  await box(page, 'Allow push notifications').click();
  await box(page, 'Allow email notifications').click();
  await expect(page.getByText('Notification types')).toBeHidden();
  const channels = async () => (await journey.requests(MEMBER)).map(({ body }) => body);
  await expect.poll(channels).toEqual([{ comChannels: 2 }, { comChannels: 0 }]);
});

test('a note is kept once, whatever becomes of the answers, then changed and deleted', async ({
  page,
  journey,
}) => {
  await openLiam(page, 'Owner');
  await tab(page, 'Info').click();
  await press(page, 'Add note');
  const text = field(page, 'Note');
  await text.fill('Knows the <b>old</b> till');
  await journey.fail(NEW_NOTE, { status: 500 });
  await press(page, 'Save');
  await dismissAlert(page, 'Alert');
  await journey.drop(NEW_NOTE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page, 'Alert');
  await expect(text).toHaveValue('Knows the <b>old</b> till');
  await press(page, 'Save');
  await expect(text).toBeHidden();
  await expect(page.getByText('Knows the <b>old</b> till', { exact: true })).toBeVisible();
  expect(await journey.requests(NEW_NOTE)).toHaveLength(2);

  const menu = button(page, /^Actions: Olivia Martin/);
  await menu.click();
  await press(page, 'Modify');
  await expect(text).toBeFocused();
  await expect(text).toHaveValue('Knows the <b>old</b> till');
  await page.keyboard.type(' and the new one');
  await press(page, 'Save');
  await expect(text).toBeHidden();
  await expect(page.getByText('Knows the <b>old</b> till and the new one')).toBeVisible();
  await menu.click();
  await press(page, 'Delete');
  await expect(page.getByText('Knows the <b>old</b> till')).toBeHidden();
});

test('what nobody has touched or read stays', async ({ page, journey }) => {
  await openLiam(page, 'Owner');
  await tab(page, 'Info').click();
  await button(page, 'Max. hours per pay period').click();
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await journey.requests(MEMBER)).toEqual([]);

  const menu = button(page, /^Actions: Marcus Reid/);
  await menu.click();
  await sendElsewhere(
    page,
    journey,
    memberEndpoints.updateNote,
    { memberId: 'lafleur-liam', noteId: 'note-marcus-12' },
    { note: 'Allergic to nuts' },
  );
  await press(page, 'Delete');
  await dismissAlert(page);
  await expect(page.getByText('Allergic to nuts')).toBeVisible();
});
