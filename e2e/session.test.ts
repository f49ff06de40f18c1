import { refreshEndpoint } from '@/http/requestNewTokens';
import { authEndpoints, sessionEndpoints } from '@/model/account/endpoints';
import { heading, press, tab } from './elements';
import { expect, test } from './journey';
import { openCompanies } from './openCompanies';
import { fillLogin, signIn } from './signIn';

test('stays signed in after a reload, until the person logs out', async ({ page }) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await page.reload();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();

  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
});

test('lets people in whose browser may keep nothing, for as long as the page is open', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    window.BroadcastChannel = new Proxy(BroadcastChannel, { construct: refuse });
    IDBFactory.prototype.open = refuse;
  });
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('logs out for good, also when the browser has closed the store of a page that slept', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function begin(...args) {
      window.addEventListener('sleep', () => this.close());
      return transaction.apply(this, args);
    };
  });
  await signIn(page, 'Employee');
  await press(page, 'Settings');
  await page.evaluate(() => window.dispatchEvent(new Event('sleep')));
  await press(page, 'Logout');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
});

test('opens one company out of several, however fast two are pressed', async ({
  page,
  journey,
}) => {
  await signIn(page, 'In seven companies');
  await page.getByRole('button', { name: 'Back to log in' }).click();
  await fillLogin(page, 'In seven companies');
  await page.getByPlaceholder('Search').fill('eloise');
  await expect(page.getByText('Harbour View Hotel')).toBeHidden();
  await page.getByPlaceholder('Search').fill('');

  const release = await journey.hold(sessionEndpoints.getSession);
  await page.getByText('Éloïse & Daughters').click();
  await page.getByText('Harbour View Hotel').click({ force: true });
  await release();
  await expect(heading(page, 'Éloïse & Daughters')).toBeVisible();
  await page.reload();
  await expect(heading(page, 'Éloïse & Daughters')).toBeVisible();
});

test('works on when the access token has expired, also when the next one is lost on the way', async ({
  page,
  journey,
}) => {
  const comeBackLater = async () => {
    await page.goto('about:blank');
    await journey.advance({ minutes: 20 });
    await page.goto('/');
    await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  };
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await comeBackLater();
  expect(await journey.requests(refreshEndpoint)).toHaveLength(1);
  await journey.drop(refreshEndpoint, { hasActed: true });
  await comeBackLater();
});

test('asks for a new login when the session was revoked', async ({ page, journey }) => {
  await signIn(page, 'In seven companies');
  await expect(page.getByText('Lafleur Bakery')).toBeVisible();
  await journey.revokeSessions();
  await page.getByText('Lafleur Bakery').click();
  await fillLogin(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();

  await journey.revokeSessions();
  await page.reload();
  await fillLogin(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('stays logged out when a company was still opening', async ({ page, journey }) => {
  await signIn(page, 'In seven companies');
  await page.getByText('Lafleur Bakery').click();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  // The open company alone would look like all there are.
  const goOn = await journey.interrupt(sessionEndpoints.getSession);
  await openCompanies(page);
  await expect(page.getByRole('alert')).toContainText('Out of order');
  await page.getByRole('button', { name: 'Refresh' }).click();
  await goOn();
  await expect(page.getByText('Harbour View Hotel')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Logout' }).click();
  await fillLogin(page, 'In seven companies');
  const release = await journey.hold(sessionEndpoints.getSession);
  await page.getByText('Harbour View Hotel').click();
  const lastQuery = async () => (await journey.requests(sessionEndpoints.getSession)).at(-1)?.query;
  await expect.poll(lastQuery).toMatchObject({ groupId: 'hotel' });
  await page.getByRole('button', { name: 'Back to log in' }).click();
  const opened = page.waitForResponse(/v1\/session/);
  await release();
  await opened;
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
});

test('shows the same company in every tab of a browser, and nothing of it to the next person', async ({
  page,
  context,
  journey,
}) => {
  await signIn(page, 'In seven companies');
  await page.getByText('Lafleur Bakery').click();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await openCompanies(other);
  await other.getByText('Harbour View Hotel').click();
  await expect(heading(other, 'Harbour View Hotel')).toBeVisible();
  await expect(heading(page, 'Harbour View Hotel')).toBeVisible();

  await tab(other, 'Settings').click();
  await press(other, 'Logout');
  await fillLogin(other, 'Employee');
  await expect(heading(other, 'Lafleur Bakery')).toBeVisible();
  const release = await journey.hold(sessionEndpoints.getSession);
  await openCompanies(other);
  await expect(other.getByRole('dialog', { name: 'Select a company' })).toBeVisible();
  await expect(other.getByText('Harbour View Hotel')).toBeHidden();
  await release();
});

test('a tab that slept wakes up with whoever has signed in meanwhile', async ({
  page,
  context,
}) => {
  const dashboard = page.getByRole('button', { name: /Requests to approve/ });
  await signIn(page, 'Owner');
  await expect(dashboard).toBeVisible();
  // By then it has written what it keeps: put to sleep in the middle of that, it would hold the store.
  await expect(tab(page, 'Conversations')).toBeVisible();
  const sleep = await context.newCDPSession(page);
  await sleep.send('Debugger.enable');
  await sleep.send('Debugger.pause');

  const other = await context.newPage();
  await other.goto('/');
  await tab(other, 'Settings').click();
  await press(other, 'Logout');
  await fillLogin(other, 'Employee');
  await expect(heading(other, 'Lafleur Bakery')).toBeVisible();
  await sleep.send('Debugger.disable');
  await expect(dashboard).toBeHidden();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('offers the other companies to whoever has left the one they press', async ({ page }) => {
  await signIn(page, 'In seven companies');
  await page.getByText('Lafleur Bakery').click();
  await openCompanies(page);
  await page.route(/v1\/session\?.*groupId=hotel/, (route) =>
    route.fulfill({ json: { groups: [], members: [] } }),
  );
  await page.getByText('Harbour View Hotel').click();
  await expect(heading(page, 'Welcome back')).toBeVisible();
  await page.getByText('Lafleur Bakery').click();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('says in plain words why nobody gets in', async ({ page, journey }) => {
  const alert = page.getByRole('dialog');
  await signIn(page, 'Employee', 'wrong');
  await expect(alert).toContainText('Wrong user name or password.');
  await journey.drop(authEndpoints.login);
  await signIn(page, 'Employee');
  await expect(alert).toContainText('Check your internet connection and try again');
  await signIn(page, 'Without a company');
  await expect(alert).toContainText('Your account is not linked to any company.');
});

test('offers a new password after too many wrong ones', async ({ page }) => {
  await signIn(page, 'Employee', 'wrong');
  for (let attempt = 2; attempt <= 5; attempt++) {
    await page.getByRole('dialog').getByRole('button').click();
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
  }
  await expect(page.getByText('Reset your password to log in again.')).toBeVisible();
});

test('stops an app that is too old, though the service says no more who is signed in', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await journey.requireVersion('99.0.0');
  await journey.fail(sessionEndpoints.getSession, { status: 500, times: 99 });
  await page.reload();
  await expect(page.getByText('Version needed: 99.0.0')).toBeVisible();
});

test.describe('on a French phone', () => {
  test.use({ locale: 'fr-CA' });
  test('speaks French', async ({ page }) => {
    await signIn(page, 'Employee');
    await expect(heading(page, 'Boulangerie Lafleur')).toBeVisible();
  });
});
