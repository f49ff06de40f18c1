/*
 * Takes an employee through the expense form and the change of password while answers are held
 * back, refused or lost on the way. A disturbance is registered before the press that sends the
 * request, and the alert it causes is dismissed before the form is sent again. Where the service
 * has acted but its answer is lost, sending again has to end as if all had gone well, without a
 * second expense. Rows in the list and the recorded requests are the evidence.
 */
import type { Page } from '@playwright/test';
import { authEndpoints } from '@/model/account/endpoints';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { PASSWORD } from '../service/data/logins';
import { dismissAlert } from './dismissAlert';
import { field, heading, pick, press, tab } from './elements';
import { expect, test } from './journey';
import { fillLogin, signIn } from './signIn';

const CREATE = expenseEndpoints.create;
const UPDATE = expenseEndpoints.update;
const DELETE = expenseEndpoints.deleteExpense;
const CHANGE_PASSWORD = authEndpoints.editPassword;

const row = (page: Page, name: RegExp) => page.getByRole('button', { name });

async function openProfile(page: Page, entry: string) {
  await tab(page, 'Settings').click();
  await press(page, 'My profile');
  await press(page, entry);
}

async function chooseType(page: Page, name: string) {
  await row(page, /^Expense type/).click();
  // This type was deleted: a new expense must not offer it, while the old one in the second test
  // still does.
  await expect(page.getByRole('radio', { name: 'Taxi' })).toBeHidden();
  await pick(page, name);
}

/** A picture of one point is as good as any. */
const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('an expense arrives once with the photo of its receipt', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await openProfile(page, 'My Expenses');
  await press(page, 'Add an expense');
  // An empty form reports both faults and sends nothing: the requests counted further down do not
  // include this press.
  await press(page, 'Save');
  await expect(page.getByText('The field is required.')).toBeVisible();
  await expect(page.getByText(/meets the minimum of 0.01/)).toBeVisible();
  await chooseType(page, 'Supplies');
  await field(page, 'Amount').click();
  // Typed stroke by stroke, with a comma as the decimal mark. The field keeps it as typed, and the
  // form shows 12.50 when it is opened again.
  await page.keyboard.type('12,50');
  await expect(field(page, 'Amount')).toHaveValue('12,50');
  await field(page, 'Description').fill('Oat milk');
  // Listening begins before the press that opens the chooser and is awaited only afterwards;
  // awaited here, it would wait for a press that never comes.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Attached file');
  await page.getByText('Open camera').click();
  await (await chooser).setFiles({ name: 'receipt.png', mimeType: 'image/png', buffer: photo });
  await press(page, 'receipt.png');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await journey.fail(CREATE, { status: 400, body: { message: 'This month is closed.' } });
  const release = await journey.hold(CREATE);
  await press(page, 'Save');
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  // Nobody leaves a form before its fate is known.
  await page.goBack();
  await press(page, 'Close');
  await release();
  await expect(page.getByRole('dialog')).toContainText('This month is closed.');
  await dismissAlert(page);
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page);
  await press(page, 'Save');
  await row(page, /^Supplies \$12.50 .* Waiting/).click();
  await expect(field(page, 'Amount')).toHaveValue('12.50');
  // Refused once, then stored with its answer lost: that makes two. The last press of Save leads
  // to the list without a third.
  expect(await journey.requests(CREATE)).toHaveLength(2);

  const popup = page.waitForEvent('popup');
  await press(page, 'receipt.png');
  const file = await popup;
  await file.waitForURL(/receipt/);
  // The bytes leave the page as a plain array of numbers, and become a Buffer again for the
  // comparison.
  const bytes = await file.evaluate(async () => {
    const answer = await fetch(location.href);
    return [...new Uint8Array(await answer.arrayBuffer())];
  });
  expect(Buffer.from(bytes)).toEqual(photo);
  await file.close();
  await page.goBack();

  await press(page, 'Add an expense');
  await chooseType(page, 'Mileage');
  await field(page, 'Amount').fill('8');
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page);
  // The 8 may be stored already although no answer came. Saving 9 has to correct it, so that one
  // row at $9.00 remains and not two.
  await field(page, 'Amount').fill('9');
  const answer = await journey.hold(CREATE);
  await press(page, 'Save');
  await expect(field(page, 'Amount')).not.toBeEditable();
  await answer();
  await expect(row(page, /^Mileage \$9.00/)).toBeVisible();
  await expect(row(page, /^Mileage/)).toHaveCount(1);
});

test('an expense keeps a type that was deleted since', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await openProfile(page, 'My Expenses');
  // A hasty double press must open the form only once, or the list would not be back after one
  // save.
  await row(page, /^Taxi \$31.00/).dblclick();
  await expect(page.getByText('No files')).toBeVisible();
  await row(page, /^Expense type Taxi/).click();
  await expect(page.getByRole('radio', { name: 'Taxi' })).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await field(page, 'Description').fill('After the last bus');
  await journey.fail(UPDATE, { status: 500 });
  await press(page, 'Save');
  await dismissAlert(page);
  const save = await journey.hold(UPDATE);
  await press(page, 'Save');
  await expect.poll(async () => (await journey.requests(UPDATE)).length).toBe(2);
  // The first is the one that failed; the second carries the correction, with the deleted type's
  // id still in it.
  const [, sent] = await journey.requests(UPDATE);
  expect(sent?.body).toMatchObject({ typeId: 'taxi', amount: 31, note: 'After the last bus' });

  // Whoever corrects it again at once begins with what was saved.
  const answer = await journey.hold(expenseEndpoints.get);
  // Released only now that the reading is held as well: the form opened next cannot get its
  // expense before the progress has been seen.
  await save();
  await expect(heading(page, 'My expenses')).toBeVisible();
  await row(page, /^Taxi/).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await answer();
  await expect(field(page, 'Description')).toHaveValue('After the last bus');
  // The expense is gone although the answer is lost, so the second press concerns something that
  // no longer exists and must still lead back to the list.
  await journey.drop(DELETE, { hasActed: true });
  await press(page, 'Delete');
  await dismissAlert(page);
  await press(page, 'Delete');
  // A row that remains is awaited first: on another screen the deleted one would be hidden too.
  await expect(row(page, /^Uniform/)).toBeVisible();
  await expect(row(page, /^Taxi/)).toBeHidden();
});

test('a new password wants the old one, and counts from then on', async ({ page, journey }) => {
  const password = 'Late-11pm';
  await signIn(page, 'Employee');
  await openProfile(page, 'Change password');
  await field(page, 'New password').fill(password);
  await field(page, 'Password confirmation').fill(`${password}!`);
  await press(page, 'Confirm');
  await expect(page.getByText('The field is required.')).toBeVisible();
  await expect(page.getByText('The passwords should match.')).toBeVisible();
  // The first field that is wrong takes the focus a moment later: what is typed before would go there.
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await field(page, 'Password confirmation').fill(password);
  await page.getByLabel('Password', { exact: true }).fill('Not-this-1');
  await press(page, 'Confirm');
  await expect(page.getByRole('dialog')).toContainText('Your current password is not right.');
  await dismissAlert(page);
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await journey.drop(CHANGE_PASSWORD, { hasActed: true });
  await press(page, 'Confirm');
  await dismissAlert(page);
  // By now the service knows the new password, so the old one in the form is no longer current;
  // the repetition has to succeed all the same.
  await press(page, 'Confirm');
  await expect(heading(page, 'My Profile')).toBeVisible();
  // One with the wrong password, one whose answer was lost, and its repetition.
  expect(await journey.requests(CHANGE_PASSWORD)).toHaveLength(3);

  await page.goBack();
  await press(page, 'Logout');
  await fillLogin(page, 'Employee', password);
  await expect(tab(page, 'Settings')).toBeVisible();
});
