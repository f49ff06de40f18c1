import type { Page } from '@playwright/test';
import { PASSWORD } from '../service/data/logins';
import { dismissAlert } from './dismissAlert';
import { field, heading, passwordField, press } from './elements';
import { expect, test } from './journey';

async function enterCode(page: Page, code: string) {
  await page.goto('/');
  await press(page, 'Join your company with a code');
  await field(page, 'Invitation code').fill(code);
  await press(page, 'Continue');
}

test('leads a new employee from the invitation into the company', async ({ page, journey }) => {
  await enterCode(page, 'LAFLEUR-INES');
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

  const [created] = await journey.requests('POST v1/account');
  expect(created?.body).toMatchObject({ fName: 'Inès', email: 'ines+travail@lafleur.example' });
});

test('links an account that the person has already', async ({ page }) => {
  await enterCode(page, 'LAFLEUR-NOAH');
  await expect(page.getByText('You have been invited to join Lafleur Bakery.')).toBeVisible();
  await expect(field(page, 'Email or phone number')).toHaveValue('noah@lafleur.example');
  await passwordField(page).fill(PASSWORD);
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
  await journey.fail('POST v1/onboarding/account/validate/{accessCode}', { status: 500 });
  await press(page, 'Continue');
  await expect(alert).toContainText('Out of order');
  await dismissAlert(page);
  await expect(field(page, 'Last name')).toHaveValue('Caron');
});

test('keeps the invitation when the new account cannot be linked at once', async ({
  page,
  journey,
}) => {
  await enterCode(page, 'LAFLEUR-INES');
  await press(page, 'Continue');
  await passwordField(page).fill('Estrella-2027');
  await journey.fail('POST v1/onboarding/account/link/{accessCode}', { status: 500 });
  await press(page, 'Continue');
  await expect(page.getByRole('dialog')).toContainText('Out of order');
  await dismissAlert(page);

  await expect(field(page, 'Email or phone number')).toHaveValue('ines@lafleur.example');
  await passwordField(page).fill('Estrella-2027');
  await press(page, 'Log in');
  await expect(heading(page, 'Lafleur Bakery')).toBeVisible();
});
