import type { Page } from '@playwright/test';
import { authEndpoints } from '@/model/account/endpoints';
import { ssoEndpoints } from '@/model/account/ssoEndpoints';
import { dismissAlert } from './dismissAlert';
import { field, heading, passwordField, press } from './elements';
import { expect, test } from './journey';
import { fillLogin, keepClockClosed, signIn } from './signIn';

const company = (page: Page) => heading(page, 'Lafleur Bakery');

/** Presses the button that leads to a provider, and gives the provider's page. */
async function openProvider(page: Page, button: string): Promise<Page> {
  const [provider] = await Promise.all([page.waitForEvent('popup'), press(page, button)]);
  return provider;
}

test('sets a new password with the code that was sent', async ({ page }) => {
  const code = field(page, 'Code');
  const newPassword = field(page, 'New password');
  await page.goto('/');
  await keepClockClosed(page);
  await field(page, 'Email or phone number').fill('ann');
  // The message about the field that is left does not move the button away from the finger.
  const forgot = page.getByRole('button', { name: 'Forgot your password?' });
  await forgot.click({ position: { x: 40, y: 4 } });
  await press(page, 'Reset password');
  await expect(page.getByRole('alert')).toHaveText('Username should be a valid email or phone');
  // As phones copy it from their contacts.
  await field(page, 'Email or phone number').fill('\u202d(514) 555\u20110106\u202c');
  await press(page, 'Reset password');

  await expect(field(page, 'Email or phone number')).toHaveValue('(514) 555-0106');
  await code.fill('000000');
  await newPassword.fill('Late-11pm');
  await newPassword.press('Enter');
  await expect(page.getByRole('dialog')).toContainText('This code is not valid.');
  await dismissAlert(page);
  await expect(newPassword).toBeFocused();
  await code.fill('123456');
  await press(page, 'Save');

  await expect(page.getByText('Your password was successfully changed.')).toBeVisible();
  await passwordField(page).fill('Late-11pm');
  await press(page, 'Log in');
  await expect(company(page)).toBeVisible();
});

test('signs in with a work account', async ({ page, journey }) => {
  await page.goto('/');
  await press(page, 'Enterprise connection');
  const email = field(page, 'Your entreprise email');
  await email.fill('liam@lafleur.example');
  await press(page, 'Continue with Microsoft');
  await expect(page.getByRole('dialog')).toContainText('does not use single sign-on');
  await dismissAlert(page);

  // A browser blocks a page that opens long after the press: what it needs is there before.
  const release = await journey.hold(ssoEndpoints.getMicrosoftMobileConfig);
  await email.fill('sofia@lafleur.example');
  await expect.poll(() => journey.requests(ssoEndpoints.getMicrosoftMobileConfig)).toHaveLength(3);
  await expect(page.getByRole('button', { name: 'Continue with Microsoft' })).toBeDisabled();
  await release();
  await press(await openProvider(page, 'Continue with Microsoft'), 'Cancel');
  await (await openProvider(page, 'Continue with Microsoft')).close();
  await press(await openProvider(page, 'Continue with Microsoft'), 'Sign in');
  await expect(page.getByText('Select a company to connect.')).toBeVisible();
  expect(await journey.requests(ssoEndpoints.validateMicrosoft)).toHaveLength(1);
});

test('joins a company with the work account that it asks for', async ({ page, journey }) => {
  await page.goto('/');
  await press(page, 'Join your company with a code');
  await field(page, 'Invitation code').fill('HOTEL-INES');
  await press(page, 'Continue');
  await expect(page.getByText('Welcome Inès Caron')).toBeVisible();
  await press(await openProvider(page, 'Continue with Microsoft'), 'Sign in');
  await expect(heading(page, 'Harbour View Hotel')).toBeVisible();
  const [validation] = await journey.requests(ssoEndpoints.validateMicrosoft);
  expect(validation?.body).toMatchObject({ accessCode: 'HOTEL-INES', platformOrigin: 'TANDRO' });
});

test('signs in with a Google account', async ({ page, journey }) => {
  async function signInAs(email: string) {
    const provider = await openProvider(page, 'Log in with Google');
    await field(provider, 'Work email').fill(email);
    await press(provider, 'Sign in');
  }
  await page.goto('/');
  await keepClockClosed(page);
  await signInAs('ines@lafleur.example');
  await expect(page.getByText('No account belongs to this identity.')).toBeVisible();
  await dismissAlert(page);
  await signInAs('genevieve@lafleur.example');
  await expect(company(page)).toBeVisible();
  const [, { query } = {}] = await journey.requests(ssoEndpoints.validateGoogle);
  expect(query).toMatchObject({ givenName: 'Geneviève', familyName: 'Tremblay' });
  expect(query).not.toHaveProperty('accessCode');
});

test('sets up a second factor and takes a pasted code', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, 'Asked to set up codes');
  await press(page, 'Set it up now');
  await expect(page.getByText('jean*********@lafleur.example')).toBeVisible();
  await page.getByRole('button', { name: 'Set up' }).last().click();

  await expect(page.getByRole('button', { name: 'Verify' })).toBeDisabled();
  await field(page, 'Code 1').click();
  await page.keyboard.type('12345');
  await expect(page.getByRole('button', { name: 'Verify' })).toBeDisabled();
  await page.keyboard.type('7');
  await press(page, 'Verify');
  await expect(page.getByRole('alert')).toHaveText('This code is not valid.');

  await page.evaluate(() => navigator.clipboard.writeText('123456'));
  await field(page, 'Code 2').click();
  await page.keyboard.press('ControlOrMeta+V');
  await expect(field(page, 'Code 6')).toHaveValue('6');
  await press(page, 'Verify');
  await expect(company(page)).toBeVisible();
});

test('the browser leads back from the code to the login', async ({ page }) => {
  await signIn(page, 'Asked for a code');
  await expect(heading(page, 'Enter a verification code')).toBeFocused();
  await page.goBack();
  await expect(heading(page, 'Welcome back!')).toBeVisible();
});

test('sends another code, and leads back to the login for good', async ({ page, journey }) => {
  await journey.fail(authEndpoints.sendMfaCode, { status: 500 });
  await signIn(page, 'Asked for a code');
  await expect(page.getByRole('alert')).toHaveText('Out of order');
  await expect(page.getByText('was just sent')).toBeHidden();
  await page.getByRole('link', { name: 'receive a new code' }).click();
  await expect(page.getByText('A new code has successfully been sent.')).toBeVisible();
  await expect(page.getByText('A new code has successfully been sent.')).toBeHidden();
  await expect(page.getByText('was just sent')).toBeVisible();

  await field(page, 'Code 1').click();
  await page.keyboard.type('153426');
  await press(page, 'Verify');
  await expect(page.getByRole('alert')).toHaveText('This code is not valid.');
  await expect(field(page, 'Code 1')).toBeFocused();
  // As the Tab key leaves it: the first digit takes its own place.
  await field(page, 'Code 1').selectText();
  await page.keyboard.type('123456');
  await expect(field(page, 'Code 2')).toHaveValue('2');
  const release = await journey.hold(authEndpoints.validateMfa);
  await press(page, 'Verify');
  await press(page, 'Back to log in');
  await expect(heading(page, 'Welcome back!')).toBeVisible();
  const late = page.waitForResponse('**/v1/auth/mfa/validate');
  await release();
  await late;
  await fillLogin(page, 'Employee');
  await expect(company(page)).toBeVisible();
});
