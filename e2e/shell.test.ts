import { notificationEndpoints } from '@/features/home/notifications/endpoints';
import { groupEndpoints, sessionEndpoints } from '@/model/account/endpoints';
import { policyEndpoints, systemEndpoints } from '@/model/account/systemEndpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import {
  moduleEndpoints,
  settingsEndpoints,
  workspaceEndpoints,
} from '@/session/company/endpoints';
import { heading, press, tab } from './elements';
import { expect, test } from './journey';
import { openCompanies } from './openCompanies';
import { signIn } from './signIn';

test('asks for everything once, and for nothing after something else', async ({
  page,
  journey,
}) => {
  const release = await journey.hold(groupEndpoints.getPermissions);
  await signIn(page, 'Employee');
  await expect(tab(page, 'Conversations')).toBeVisible();
  const endpoints = [
    sessionEndpoints.getSession,
    groupEndpoints.getPermissions,
    moduleEndpoints.getModules,
    moduleEndpoints.getFeatures,
    workspaceEndpoints.getCurrent,
    settingsEndpoints.getChatPrivacy,
    chatEndpoints.getUnreadRooms,
    notificationEndpoints.getUnseenCount,
    memberEndpoints.get,
    policyEndpoints.getPoliciesToConsent,
    systemEndpoints.getGroupAnnouncement,
  ];
  const countRequests = () =>
    Promise.all(
      endpoints.map(async (one) => [one.path, (await journey.requests(one)).length] as const),
    );
  await expect.poll(countRequests).toEqual(endpoints.map(({ path }) => [path, 1]));
  await release();
});

test('no tab moves when the chat turns out to be there', async ({ page, journey }) => {
  const chat = tab(page, 'Conversations');
  const placeOfSettings = async () => {
    await expect(tab(page, 'Settings')).toBeVisible();
    return tab(page, 'Settings').boundingBox();
  };
  const release = await journey.hold(settingsEndpoints.getChatPrivacy);
  await signIn(page, 'Employee');
  const place = await placeOfSettings();
  await expect(chat).toBeHidden();
  await release();
  await expect(chat).toBeVisible();
  expect(await placeOfSettings()).toEqual(place);

  await journey.hold(settingsEndpoints.getChatPrivacy);
  await page.reload();
  await expect(chat).toBeVisible();
});

test('opens every tab from the keyboard, and tells what is new there', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Employee');
  await expect(tab(page, 'Conversations')).toBeVisible();
  await tab(page, 'Lafleur Bakery').focus();
  for (const name of ['Schedule', 'Notifications', 'Conversations', 'Settings']) {
    await page.keyboard.press('ArrowRight');
    await expect(page.getByRole('tab', { name })).toBeFocused();
  }
  await page.keyboard.press('Space');
  await expect(heading(page, 'Settings')).toBeVisible();
  expect(await journey.requests(notificationEndpoints.seenAll)).toEqual([]);
  await tab(page, 'Conversations').press('Enter');
  await expect(heading(page, 'Conversations')).toBeVisible();
  // A slow thumb counts as well.
  await tab(page, 'Schedule').click({ delay: 700 });
  await expect(heading(page, 'Schedule')).toBeVisible();
  await tab(page, 'Settings').click();
  await page.getByRole('button', { name: 'All colleagues' }).press('Enter');
  await expect(heading(page, 'Employees')).toBeFocused();
  await expect(page).toHaveTitle(/Employees – Tandro$/);
});

test('counts on the icon what is unread where the chat refuses a company', async ({
  page,
  journey,
}) => {
  await journey.fail(chatEndpoints.getUnreadRooms, { status: 403, times: 99 });
  await signIn(page, 'With news');
  await expect(page).toHaveTitle(/^\(120\) /);
});

test('shows what waits for a person one by one, the policies first', async ({ page, journey }) => {
  const dialogs = page.getByRole('dialog');
  const dialog = (name: string) => page.getByRole('dialog', { name });
  const releasePolicies = await journey.hold(policyEndpoints.getPoliciesToConsent);
  await signIn(page, 'With news');
  const answered = page.waitForResponse(/system\/announcements\?/);
  await page.waitForResponse(/announcements\/group/);
  await answered;
  await expect(dialogs).toHaveCount(0);
  await releasePolicies();

  const consent = dialog('Terms & conditions and Policy updates');
  const accept = consent.getByRole('button', { name: 'Continue' });
  await expect(consent).toBeVisible();
  await expect(dialogs).toHaveCount(1);
  await page.keyboard.press('Escape');
  await consent.getByRole('checkbox', { name: 'Privacy Policy' }).click();
  await expect(accept).toBeDisabled();
  await consent.getByRole('checkbox', { name: 'Terms and Conditions' }).press(' ');
  await journey.fail(policyEndpoints.consentPolicies, { status: 500 });
  await accept.click();
  await dialog('Alert').getByRole('button').click();
  await accept.click();

  await dialog('Announcements').getByRole('button', { name: 'Close' }).click();
  for (const name of ['Swap your shifts', 'Expenses are here']) {
    const understood = dialog(name).getByRole('button', { name: 'Understood' });
    await expect(understood).toBeVisible();
    await expect(dialogs).toHaveCount(1);
    await understood.click();
  }
  await expect(dialogs).toHaveCount(0);

  await expect(tab(page, 'Notifications, 99+')).toBeVisible();
  await expect(tab(page, 'Conversations, 3')).toBeVisible();
  await expect(page).toHaveTitle(/^\(123\) /);

  await page.reload();
  await expect(tab(page, 'Conversations, 3')).toBeVisible();
  await expect.poll(() => journey.requests(systemEndpoints.getAnnouncement)).toHaveLength(2);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await tab(page, 'Conversations, 3').click();
  await expect(page.getByRole('button', { name: /New$/ })).toHaveCount(3);
});

test('recommends each new version once', async ({ page, journey }) => {
  const dialog = page.getByRole('dialog', { name: 'Tandro needs an update!' });
  await journey.suggestVersion('99.0.0');
  await signIn(page, 'Employee');
  await dialog.getByRole('button', { name: 'Dismiss' }).click();
  await expect(dialog).toBeHidden();
  await page.reload();
  await expect(tab(page, 'Conversations')).toBeVisible();
  await expect(dialog).toBeHidden();
  await journey.suggestVersion('99.1.0');
  await page.reload();
  await expect(dialog).toBeVisible();
});

test('leaves nothing of a company behind when another one opens', async ({ page, journey }) => {
  await signIn(page, 'In seven companies');
  await page.getByText('Lafleur Bakery').click();
  await expect(tab(page, 'Conversations')).toBeVisible();
  await openCompanies(page);
  // Pressing the open one changes nothing.
  const opened = page.waitForResponse(/v1\/session\?groupId/);
  await page.getByRole('radio', { name: 'Lafleur Bakery' }).click();
  await opened;
  await openCompanies(page);
  const answer = await journey.hold(sessionEndpoints.getSession);
  await page.getByText('Corner Bookshop').click();
  // Whoever has pressed the wrong one chooses another.
  await press(page, 'Cancel');
  await openCompanies(page);
  await page.getByText('Harbour View Hotel').click();
  // Nothing can be begun in the old one while the other is on its way.
  await expect(page.getByRole('dialog', { name: 'Harbour View Hotel' })).toBeVisible();
  await answer();
  await expect(heading(page, 'Harbour View Hotel')).toBeVisible();
  await expect(tab(page, 'Conversations')).toBeHidden();

  // The list of companies is the person's: it stays whole until it is answered anew.
  const release = await journey.hold(sessionEndpoints.getSession);
  await openCompanies(page, 'Harbour View Hotel');
  await expect(page.getByRole('radio', { name: 'Harbour View Hotel' })).toBeFocused();
  await expect(page.getByText('Lafleur Bakery')).toBeVisible();
  await release();

  const asked = async () =>
    (await journey.requests(moduleEndpoints.getModules)).map(({ path }) => path);
  await expect.poll(asked).toEqual(['/v1/groups/lafleur/modules', '/v1/groups/hotel/modules']);
});
