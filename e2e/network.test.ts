import type { Page } from '@playwright/test';
import { authEndpoints, sessionEndpoints } from '@/model/account/endpoints';
import { siteUrl } from './addresses';
import { moduleEndpoints } from '@/session/company/endpoints';
import { heading, press, tab } from './elements';
import { expect, test } from './journey';
import { openCompanies } from './openCompanies';
import { fillLogin, signIn } from './signIn';

const login = (page: Page) => page.getByRole('button', { name: 'Log in', exact: true });

/** A hotel's network answers in place of the service until somebody accepts its terms. */
const answerWithPage = (page: Page, address: RegExp) =>
  page.route(address, (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: {
        'Access-Control-Allow-Origin': siteUrl,
        'Access-Control-Allow-Credentials': 'true',
      },
      body: '<!DOCTYPE html><html><body>Accept our terms</body></html>',
    }),
  );

test('waits at the start for a service that cannot be reached', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await journey.drop(sessionEndpoints.getSession, { times: 2 });
  await page.reload();
  await expect(page.getByText('Check your internet connection and try again')).toBeVisible();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('opens the whole company though a request at the start is lost', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  const release = await journey.hold(moduleEndpoints.getModules);
  await page.reload();
  await tab(page, 'Settings').click();
  await press(page, 'My profile');
  await journey.drop(moduleEndpoints.getModules);
  await release();
  await expect(page.getByRole('button', { name: 'My Expenses' })).toBeVisible();
});

test('tries again at the next start whom something has refused', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await journey.fail(sessionEndpoints.getSession, { status: 403 });
  await page.reload();
  await expect(login(page)).toBeVisible();
  await page.reload();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('says why a screen does not open, and starts anew', async ({ page }) => {
  await page.clock.install();
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  // Another release has taken the place of the files that this page knows.
  await page.route(/\.js$/, (route) => route.fulfill({ status: 404 }));
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await page.clock.fastForward('00:15');
  await expect(page.getByText('Check your internet connection and try again')).toBeVisible();
  await page.unroute(/\.js$/);
  await press(page, 'Refresh');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('keeps its tokens when a page comes in place of new ones', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
  await page.goto('about:blank');
  await journey.advance({ minutes: 20 });
  await answerWithPage(page, /auth\/refresh/);
  await page.goto('/');
  await expect(page.getByText('Check your internet connection and try again')).toBeVisible();
  // The app would soon try again by itself, without the button.
  await press(page, 'Refresh');
  await page.unroute(/auth\/refresh/);
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('stays in its company when a page comes in place of another', async ({ page }) => {
  await signIn(page, 'In seven companies');
  await page.getByText('Lafleur Bakery').click();
  await openCompanies(page);
  await answerWithPage(page, /v1\/session/);
  await page.getByText('Harbour View Hotel').click();
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText(
    'Check your internet connection',
  );
  await expect(login(page)).toBeHidden();
});

test('forgets whoever logged out while the browser was still reading its store', async ({
  page,
  journey,
}) => {
  await signIn(page, 'In seven companies');
  await expect(page.getByText('Harbour View Hotel')).toBeVisible();
  await journey.advance({ minutes: 20 });
  const reading = await page.evaluateHandle(() => {
    const { decrypt } = SubtleCrypto.prototype;
    const [begun, ended] = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
    SubtleCrypto.prototype.decrypt = async function (...given) {
      begun.resolve();
      await ended.promise;
      return decrypt.apply(this, given);
    };
    return { begun: begun.promise, end: ended.resolve };
  });
  await page.getByText('Harbour View Hotel').click();
  await reading.evaluate(({ begun }) => begun);
  await press(page, 'Back to log in');
  const signedIn = fillLogin(page, 'Employee');
  await expect.poll(() => journey.requests(authEndpoints.login)).toHaveLength(2);
  await reading.evaluate(({ end }) => end());
  await signedIn;
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('lets people in whose browser is full', async ({ page }) => {
  await page.addInitScript(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });
  await signIn(page, 'Employee');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});
