import type { Page } from '@playwright/test';
import { accountEndpoints, authEndpoints } from '@/model/account/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { Role } from '../service/data/people';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, tab } from './elements';
import { enlargeLetters } from './enlargeLetters';
import { expect, test } from './journey';
import { fillLogin } from './signIn';

const UPDATE = memberEndpoints.update;
const UPDATE_INFO = memberEndpoints.updateInfo;
const UPDATE_ACCOUNT = accountEndpoints.update;
const ACCOUNT = accountEndpoints.get;
const INFO = memberEndpoints.getInfo;
const UPLOAD = memberEndpoints.uploadAvatar;
const INVITE = memberEndpoints.resendInvitation;
const IGNORE_MFA = authEndpoints.ignoreMfa;

/** The smallest there is. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

/** A row is named by its title and its value. Of those that are alike, the first on the page. */
const row = (page: Page, text: string) => page.getByRole('button', { name: text }).first();

/** The dialog of a value; an alert may stand above it. */
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

async function openProfile(page: Page, person: string, viewer: Role = 'Employee') {
  await page.goto(`/?destination=PROFILE&groupId=lafleur&objectId=lafleur-${person}`);
  await fillLogin(page, viewer);
}

test.describe('on a small phone in French', () => {
  test.use({ locale: 'fr-CA', viewport: { width: 360, height: 640 } });

  test('a new employee fills in everything that is asked, whatever the network does', async ({
    page,
    journey,
  }) => {
    // As long as a first day at work.
    test.slow();
    const save = () => press(page, 'Enregistrer');
    const type = async (name: string, text: string) => {
      await row(page, `${name} ND`).click();
      await field(page, name).fill(text);
      await save();
      await expect(row(page, `${name} ${text}`)).toBeVisible();
    };
    await page.goto('/?destination=join&accessCode=LAFLEUR-NOAH');
    await expect(field(page, 'Courriel ou numéro')).toHaveValue('noah@lafleur.example');
    await fillLogin(page, 'Without a company');
    // A service may have no record yet of what nobody has told it.
    await page.route('**/info', (route) => route.fulfill({ json: null }), { times: 1 });
    await tab(page, 'Paramètres').click();
    await press(page, 'Mon profil');

    await row(page, 'Courriel noah@').click();
    await field(page, 'Courriel').fill('liam@');
    await expect(page.getByRole('button', { name: 'Enregistrer' })).toBeDisabled();
    await field(page, 'Courriel').fill('liam@lafleur.example');
    await save();
    await dismissAlert(page, 'Alerte');
    await expect(dialog(page, 'Modifier le courriel')).toContainText('Un autre compte a ce');
    await field(page, 'Courriel').fill('noah.weber@lafleur.example');
    await journey.drop(UPDATE_ACCOUNT, { hasActed: true });
    await save();
    await dismissAlert(page, 'Alerte');
    await save();
    await expect(row(page, 'Courriel noah.weber@')).toBeVisible();

    await row(page, 'Genre ND').click();
    await page.getByRole('radio', { name: 'Préfère ne pas le dire' }).click();
    await journey.fail(UPDATE, { status: 500 });
    await save();
    await dismissAlert(page, 'Alerte');
    await page.getByRole('button', { name: 'Enregistrer' }).dblclick();
    await expect(row(page, 'Genre Préfère ne pas le dire')).toBeVisible();
    expect(await journey.requests(UPDATE)).toHaveLength(2);

    await row(page, 'Adresse ND').click();
    await field(page, 'Ville').fill('Montréal');
    await field(page, 'Code postal').press('Enter');
    await page.keyboard.type('Canada');
    await journey.drop(UPDATE_INFO);
    await save();
    await dismissAlert(page, 'Alerte');
    await save();
    await expect(row(page, 'Adresse Montréal, Canada')).toBeVisible();

    await row(page, 'Date de naissance ND').click();
    await page.getByLabel('Date', { exact: true }).fill('1999-03-05');
    await press(page, 'Sélectionner');
    await expect(row(page, 'Date de naissance 5 mars 1999')).toBeVisible();

    await type('Nom', 'Anna Weber');
    await row(page, 'Téléphone ND').click();
    await field(page, 'Téléphone').pressSequentially('5145550');
    await expect(field(page, 'Téléphone')).toHaveValue('(514) 555-0');
    for (const rest of ['(514) 555-', '(514) 555']) {
      await field(page, 'Téléphone').press('Backspace');
      await expect(field(page, 'Téléphone')).toHaveValue(rest);
    }
    await field(page, 'Téléphone').pressSequentially('0188');
    await save();
    await type('Note', 'Ma mère');
    await type('Nom', 'Paul Weber');
    await type('Note', 'Mon frère, après 18 h');
    const sent = await journey.requests(UPDATE_INFO);
    expect(sent.at(-1)?.body).toEqual({ secondaryEmergencyContactNote: 'Mon frère, après 18 h' });

    await page.reload();
    await tab(page, 'Paramètres').click();
    await press(page, 'Mon profil');
    await expect(row(page, 'Téléphone (514) 555-0188')).toBeVisible();
    await expect(row(page, 'Date de naissance 5 mars 1999')).toBeVisible();
  });
});

test('letters twice as large stay on a small page', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await enlargeLetters(page);
  await openProfile(page, 'liam');
  await expect(row(page, 'Email liam@lafleur.example')).toBeVisible();
  const cutOff = await page.evaluate(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const found: string[] = [];
    while (texts.nextNode()) {
      range.selectNodeContents(texts.currentNode);
      if (range.getBoundingClientRect().right > innerWidth) found.push(String(range));
    }
    return found;
  });
  expect(cutOff).toEqual([]);
});

test('what comes late moves nothing that a thumb is about to press', async ({ page, journey }) => {
  const answers = [await journey.hold(ACCOUNT), await journey.hold(INFO)];
  await openProfile(page, 'chloe', 'Owner');
  const teams = page.getByRole('button', { name: 'Change teams' });
  // What the company uses is known by then.
  await expect(page.getByRole('button', { name: 'Qualifications' })).toBeVisible();
  const place = await teams.boundingBox();
  await expect(row(page, 'Birthday')).toBeHidden();
  for (const answer of answers) await answer();
  await expect(row(page, 'Birthday')).toBeVisible();
  await expect(page.getByText('Inactive')).toBeVisible();
  expect(await teams.boundingBox()).toEqual(place);
});

test('a new picture stands in the tab bar, too', async ({ page, journey }) => {
  const picture = tab(page, 'Settings').locator('img').first();
  const choose = async () => {
    await press(page, 'Select picture');
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('dialog').getByText('Select picture').click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
  };
  await openProfile(page, 'liam');
  await journey.fail(UPLOAD, { status: 413 });
  await choose();
  await dismissAlert(page);
  await expect(picture).toBeHidden();
  await choose();
  await expect(picture).toHaveAttribute('src', /^data:image\/png/);
});

test('a supervisor changes the own team of somebody who works in others, too', async ({
  page,
  journey,
}) => {
  await openProfile(page, 'sofia', 'Supervisor');
  await press(page, 'Change teams');
  const sheet = dialog(page, 'Teams');
  const cafe = sheet.getByRole('checkbox', { name: 'Old Port café' });
  await expect(sheet.getByRole('checkbox')).toHaveCount(1);
  await cafe.click();
  await sheet.getByRole('button', { name: 'Cancel' }).click();
  await press(page, 'Change teams');
  await expect(cafe).toBeChecked();

  await cafe.click();
  await journey.fail(UPDATE, { status: 500 });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await dismissAlert(page, 'Alert');
  await expect(cafe).not.toBeChecked();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Old Port café')).toBeHidden();
  const sent = await journey.requests(UPDATE);
  expect(sent.at(-1)?.body).toEqual({ teamIds: ['team-station'] });
});

test('whoever has not joined is invited once more, though the answer is lost', async ({
  page,
  journey,
}) => {
  await openProfile(page, 'noah', 'Team manager');
  await journey.drop(INVITE, { hasActed: true });
  await press(page, 'Resend invitation');
  await dismissAlert(page);
  await expect(page.getByText('Last Invitation'), 'it counts all the same').toBeVisible();
  await expect(page.getByRole('button', { name: 'Resend invitation' })).toBeEnabled();
  expect(await journey.requests(INVITE)).toHaveLength(1);
});

test('a number that was saved without an answer is no colleague’s', async ({ page, journey }) => {
  await openProfile(page, 'noah', 'Owner');
  await row(page, 'Phone ').click();
  await field(page, 'Phone').fill('(514) 555-0199');
  await journey.drop(UPDATE, { hasActed: true });
  await press(page, 'Save');
  await dismissAlert(page, 'Alert');
  await press(page, 'Save');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(row(page, 'Phone (514) 555-0199')).toBeVisible();
});

test('a second factor begins with a new sign-in, but not when the service refuses it', async ({
  page,
  journey,
}) => {
  await openProfile(page, 'liam');
  await page.getByRole('link', { name: 'Activate' }).click();
  await journey.fail(IGNORE_MFA, { status: 403 });
  await press(page, 'Confirm');
  await dismissAlert(page, 'Alert');
  await expect(heading(page, 'My Profile')).toBeVisible();
  await press(page, 'Confirm');
  await expect(heading(page, 'Welcome back!')).toBeVisible();
  await expect(field(page, 'Email or phone number')).toHaveValue('liam@lafleur.example');
});

test.describe('with a phone further west', () => {
  test.use({ timezoneId: 'America/Vancouver' });

  test('a birthday is the same day everywhere', async ({ page, journey }) => {
    await openProfile(page, 'liam');
    await row(page, 'Birthday Nov 4, 2003').click();
    const date = page.getByLabel('Date', { exact: true });
    await expect(date).toHaveValue('2003-11-04');
    await press(page, 'Select');
    await expect(date).toBeHidden();
    await row(page, 'Birthday Nov 4, 2003').click();
    await date.fill('2003-03-05');
    await press(page, 'Select');
    await expect(row(page, 'Birthday Mar 5, 2003')).toBeVisible();
    const sent = await journey.requests(UPDATE_INFO);
    expect(sent.map(({ body }) => body)).toEqual([
      { birthdayAt: Date.UTC(2003, 2, 5), birthday: '2003-03-05T00:00:00.000-08:00' },
    ]);
  });
});

test('above a shift, too, a profile leads to all that belongs to it', async ({ page }) => {
  await page.goto('/?destination=EVENT_DETAIL&groupId=lafleur&objectId=shift-1');
  await fillLogin(page, 'Employee');
  await press(page, 'Liam O’Connor');
  await page.getByRole('button', { name: 'My Qualifications' }).dblclick();
  await expect(heading(page, 'Qualifications')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Change password');
  await expect(heading(page, 'Change password')).toBeVisible();
});

test('no way back leads to a list of people that the company hides', async ({ page, journey }) => {
  await journey.hideMemberList();
  await openProfile(page, 'chloe');
  await expect(heading(page, "Chloé's profile")).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});
