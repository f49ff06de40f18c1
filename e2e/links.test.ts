import { onboardingEndpoints } from '@/model/account/endpoints';
import { siteUrl } from './addresses';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, tab } from './elements';
import { expect, test } from './journey';
import { fillLogin, signIn } from './signIn';

const link = (parameters: Record<string, string>) => `/?${new URLSearchParams(parameters)}`;

const shift = { destination: 'EVENT_DETAIL', objectId: 'shift-1', groupId: 'lafleur' };

test('follows a link after signing in and from a cold start', async ({ page }) => {
  await page.goto(link(shift));
  await fillLogin(page, 'Employee');
  await expect(heading(page, 'Shift')).toBeVisible();
  await expect(page).toHaveTitle(/Shift – Tandro$/);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();

  await page.goto(link({ ...shift, destination: 'CHAT', objectId: 'room-terrace' }));
  await expect(heading(page, 'Terrace')).toBeVisible();
  await page.reload();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('follows the links of messages to people who are not signed in', async ({ page }) => {
  const reset = { destination: 'passwordReset', userName: 'liam@lafleur.example', code: '123456' };
  await page.goto(link(reset));
  await expect(page.getByLabel('Code')).toHaveValue(reset.code);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading(page, 'Welcome back!')).toBeVisible();

  await page.goto(link({ destination: 'join', accessCode: 'LAFLEUR-NOAH' }));
  await expect(field(page, 'Email or phone number')).toHaveValue('noah@lafleur.example');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(field(page, 'Email or phone number')).toHaveValue('');
});

test('ignores a link of another company', async ({ page }) => {
  await page.goto(link({ ...shift, groupId: 'hotel' }));
  await fillLogin(page, 'Employee');
  await expect(tab(page, 'Conversations')).toBeVisible();
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('starts from an address that cannot be read', async ({ page }) => {
  await page.goto(`${siteUrl}/${link(shift)}`);
  await expect(heading(page, 'Welcome back!')).toBeVisible();
});

test('tells why an invitation cannot be followed, and keeps it', async ({ page, journey }) => {
  const alert = page.getByRole('dialog');
  await page.goto(link({ destination: 'join', accessCode: 'NOBODY' }));
  await expect(alert).toContainText('This invitation code is not valid.');

  await journey.drop(onboardingEndpoints.startSession);
  await page.goto(link({ destination: 'join', accessCode: 'LAFLEUR-INES' }));
  await dismissAlert(page);
  await expect(field(page, 'Invitation code')).toHaveValue('LAFLEUR-INES');
  await press(page, 'Continue');
  await expect(field(page, 'First name')).toHaveValue('Inès');
});

test('goes back with the browser before it leaves the app', async ({ page }) => {
  const isOpen = (name: string) => expect(heading(page, name)).toBeVisible();
  const alert = page.getByRole('dialog');
  await page.goto('about:blank');
  await page.goto(link(shift));
  await press(page, 'Join your company with a code');
  await field(page, 'Invitation code').fill('NOBODY');
  await press(page, 'Continue');
  await expect(alert).toBeVisible();
  await page.goBack();
  await expect(alert).toBeHidden();
  await expect(field(page, 'Invitation code')).toHaveValue('NOBODY');
  await page.goBack();
  await isOpen('Welcome back!');

  await fillLogin(page, 'Employee');
  await isOpen('Shift');
  await page.goBack();
  await isOpen('Lafleur Bakery');
  await page.goForward();
  await tab(page, 'Settings').click();
  await isOpen('Settings');
  await page.reload();
  await isOpen('Lafleur Bakery');
  await tab(page, 'Schedule').click();
  await page.goBack();
  await isOpen('Lafleur Bakery');
  await page.goBack();
  expect(page.url()).toBe('about:blank');
});

test('keeps a question open that has to be answered', async ({ page }) => {
  await page.goto('about:blank');
  await signIn(page, 'With news');
  const consent = page.getByRole('dialog', { name: 'Terms & conditions and Policy updates' });
  await expect(consent).toBeVisible();
  const readEntry = () => page.evaluate(() => window.history.state as object);
  const entry = await readEntry();
  for (let i = 0; i < 9; i++) {
    await page.goBack();
    // No thumb is faster than the way back to the question.
    await expect.poll(readEntry).toEqual(entry);
  }
  await expect(consent).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
});
