import type { Page } from '@playwright/test';
import { accountEndpoints, authEndpoints, onboardingEndpoints } from '@/model/account/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, heading, passwordField, press } from './elements';
import { expect, test } from './journey';

const LINK = onboardingEndpoints.linkAccount;

/** The screens beneath the one that is open have such a field, too. */
const shownUserName = (page: Page) =>
  field(page, 'Email or phone number').filter({ visible: true });

async function enterCode(page: Page, code: string) {
  await page.goto('/');
  await press(page, 'Join your company with a code');
  await field(page, 'Invitation code').fill(code);
  await press(page, 'Continue');
}

test('leads a new employee from the invitation into the company', async ({ page, journey }) => {
  // Copied from a message, a code brings blanks along.
  await enterCode(page, ' LAFLEUR-INES\u00a0');
  await expect(field(page, 'First name')).toHaveValue('Inès');

  await field(page, 'Email').fill('liam@lafleur.example');
  await expect(page.getByText('Email is already used')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await field(page, 'Email').fill('ines+travail@lafleur.example');
  await expect(page.getByText('Email is already used')).toBeHidden();
  await press(page, 'Continue');

  await passwordField(page).fill('Étoile-XL-2027');
  await press(page, 'Continue');
  await expect(page.getByRole('alert')).toContainText('The password must have at least 8');
  await passwordField(page).fill('Estrella-2027');
  await press(page, 'Continue');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();

  const [created] = await journey.requests(accountEndpoints.create);
  expect(created?.body).toMatchObject({ fName: 'Inès', email: 'ines+travail@lafleur.example' });
});

test('links an account that the person has already, also after a new password', async ({
  page,
  journey,
}) => {
  const isInvited = page.getByText('You have been invited to join Lafleur Bakery.');
  await enterCode(page, 'LAFLEUR-NOAH');
  await expect(isInvited).toBeVisible();
  await press(page, 'Back');
  await expect(isInvited).toBeHidden();
  await press(page, 'Continue');

  async function resetPassword(password: string) {
    await page.getByRole('link', { name: 'reset it' }).click();
    // Keyboards add a blank after an address.
    await shownUserName(page).fill('noah@lafleur.example ');
    await press(page, 'Reset password');
    await field(page, 'Code').fill('123456');
    await field(page, 'New password').fill(password);
    await press(page, 'Save');
  }
  await resetPassword('Early-4am');
  const isChanged = page.getByText('Your password was successfully changed.');
  await expect(isChanged).toBeVisible();
  await passwordField(page).fill('forgotten');

  // The code counts once: what has become of a lost answer shows at the login.
  await journey.drop(authEndpoints.resetPassword, { hasActed: true });
  await resetPassword('Early-6am');
  await dismissAlert(page);
  await field(page, 'New password').fill('Late-11pm');
  await press(page, 'Save');

  await expect(isChanged).toBeVisible();
  await expect(isInvited).toBeVisible();
  await expect(shownUserName(page)).toHaveValue('noah@lafleur.example');
  await expect(passwordField(page)).toHaveValue('');
  await passwordField(page).fill('Late-11pm');
  // An invitation counts once, too.
  await journey.drop(LINK, { hasActed: true });
  await press(page, 'Log in');
  await dismissAlert(page);
  await journey.fail(LINK, { status: 404 });
  await press(page, 'Log in');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});

test('keeps what was typed when the service refuses a step', async ({ page, journey }) => {
  const alert = page.getByRole('dialog');
  await enterCode(page, 'LAFLEUR-INÈS');
  await expect(alert).toContainText('This invitation code is not valid.');
  await dismissAlert(page);
  await expect(field(page, 'Invitation code')).toHaveValue('LAFLEUR-INÈS');

  await enterCode(page, 'LAFLEUR-INES');
  await expect(field(page, 'First name')).toHaveValue('Inès');
  await journey.fail(onboardingEndpoints.validateAccount, {
    status: 409,
    body: { message: 'Somebody has this number.', field: 'phone' },
  });
  await press(page, 'Continue');
  await expect(alert).toContainText('Somebody has this number.');
  await dismissAlert(page);
  await expect(field(page, 'Phone Number')).toHaveAccessibleDescription(
    'Somebody has this number.',
  );
  await expect(field(page, 'Last name')).toHaveValue('Caron');
});

test('keeps the invitation whatever fails on the way to the new account', async ({
  page,
  journey,
}) => {
  await enterCode(page, 'LAFLEUR-INES');
  await expect(field(page, 'First name')).toHaveValue('Inès');
  await press(page, 'Continue');
  await passwordField(page).fill('Estrella-2027');
  await journey.fail(accountEndpoints.create, { status: 500 });
  await press(page, 'Continue');
  await dismissAlert(page);
  await journey.drop(accountEndpoints.create, { hasActed: true });
  await press(page, 'Continue');
  await dismissAlert(page);

  // The account exists by now, and takes another password.
  await passwordField(page).fill('Lucero-2028');
  await journey.fail(LINK, { status: 500 });
  await press(page, 'Continue');
  await expect(page.getByRole('dialog')).toContainText('Out of order');
  await dismissAlert(page);

  await expect(field(page, 'Email or phone number')).toHaveValue('ines@lafleur.example');
  await passwordField(page).fill('Lucero-2028');
  await press(page, 'Log in');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});
