import type { Page } from '@playwright/test';
import { CandidateRecruitmentCoreStep } from '@/model/scheduling/candidate/Candidate';
import { type CandidateChanges, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import type { Role } from '../service/data/people';
import { dismissAlert } from './dismissAlert';
import { field, heading, press } from './elements';
import { expect, type Journey, test } from './journey';
import { sendElsewhere } from './sendElsewhere';
import { fillLogin } from './signIn';

const LIST = candidateEndpoints.get;
const UPDATE = candidateEndpoints.updateCandidate;
const NOTE = candidateEndpoints.addManagerNote;
const FILE = candidateEndpoints.addManagerAttachment;

const LUCIA = { candidateId: 'candidate-3' };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const dialog = (page: Page) => page.getByRole('dialog');
const lastChange = async (journey: Journey) => (await journey.requests(UPDATE)).at(-1)?.body;

async function openList(page: Page, role: Role, groupId = 'lafleur') {
  await page.goto(`/?${new URLSearchParams({ destination: 'CANDIDATES', groupId })}`);
  await fillLogin(page, role);
}

/** It lies over a dialog or sheet, which then stays. */
async function closeAlert(page: Page) {
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
}

test('a candidate is found, moved on to being hired, and gets other positions twice', async ({
  page,
  journey,
}) => {
  await openList(page, 'Owner');
  await page.getByRole('searchbox').fill('lucia');
  await expect(page.getByText('Tom Eriksen')).toBeHidden();
  await button(page, /^Lucía Prado/).dblclick();
  await button(page, 'Phone call').click();

  await journey.fail(UPDATE, { status: 500 });
  await button(page, 'Trial day').click();
  await closeAlert(page);
  await button(page, 'Trial day').click();
  await expect(dialog(page)).toBeHidden();
  await button(page, 'Trial day').click();
  await journey.drop(UPDATE, { hasActed: true });
  await button(page, 'Hired').click();
  await closeAlert(page);
  await button(page, 'Hired').last().click();
  await expect(page.getByText('Please use the web app to create the employee.')).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Hired')).toBeVisible();
  expect(await journey.requests(UPDATE), 'the lost answer counts').toHaveLength(3);

  const edit = button(page, 'Edit: Positions');
  for (const name of ['Baker', 'Cashier']) {
    await edit.click();
    await dialog(page).getByRole('checkbox', { name }).click();
    await press(page, 'Select');
    await expect(page.getByText(name, { exact: true }).filter({ visible: true })).toHaveCount(0);
  }
  await expect.poll(() => lastChange(journey)).toEqual({ skillIds: ['barista', 'driver'] });
  await press(page, 'Close');
  await expect(button(page, 'Lucía Prado Barista, Delivery driver 2 Hired')).toBeVisible();
});

test('whoever was hired meanwhile is not turned down, and keeps the positions they got', async ({
  page,
  journey,
}) => {
  const { HIRED } = CandidateRecruitmentCoreStep;
  await openList(page, 'Owner');
  await button(page, /^Lucía Prado/).click();
  const changeElsewhere = (changes: CandidateChanges) =>
    sendElsewhere(page, journey, candidateEndpoints.updateCandidate, LUCIA, changes);
  await button(page, 'Phone call').click();
  await changeElsewhere({ step: { coreStep: HIRED } });
  await button(page, 'Not selected').click();
  await closeAlert(page);
  await expect(dialog(page)).toBeHidden();
  await expect(button(page, 'Hired')).toBeVisible();

  await button(page, 'Edit: Positions').click();
  await dialog(page).getByRole('checkbox', { name: 'Baker' }).click();
  await changeElsewhere({ skillIds: ['baker', 'barista'] });
  await press(page, 'Select');
  await expect(page.getByText('Baker', { exact: true })).toBeHidden();
  await expect.poll(() => lastChange(journey)).toEqual({ skillIds: ['barista'] });
});

test('notes and files about a candidate are kept once, whatever happens to the answers', async ({
  page,
  journey,
}) => {
  await openList(page, 'Team manager');
  await button(page, /^Amira Benali/).click();
  await page.getByRole('tab', { name: 'Notes' }).click();
  await expect(page.getByText('No notes')).toBeVisible();
  await press(page, 'Add');
  await field(page, 'Note').fill('Calls <i>back</i> on Monday');
  await journey.fail(NOTE, { status: 500 });
  await press(page, 'Confirm');
  await closeAlert(page);
  await journey.drop(NOTE, { hasActed: true });
  await press(page, 'Confirm');
  await closeAlert(page);
  await expect(field(page, 'Note')).toHaveValue('Calls <i>back</i> on Monday');
  await press(page, 'Confirm');
  await expect(dialog(page)).toBeHidden();
  await expect(page.getByText('Calls <i>back</i> on Monday')).toHaveCount(1);
  expect(await journey.requests(NOTE)).toHaveLength(2);

  await page.getByRole('tab', { name: 'Files' }).click();
  const upload = async () => {
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Attach a file');
    await page.getByText('Open file library').click();
    const file = { name: 'trial.txt', mimeType: 'text/plain', buffer: Buffer.from('Went well') };
    await (await chooser).setFiles(file);
  };
  await journey.fail(FILE, { status: 500 });
  await upload();
  await dismissAlert(page);
  await expect(page.getByText('No files')).toBeVisible();
  await upload();
  const popup = page.waitForEvent('popup');
  await press(page, 'trial.txt');
  const file = await popup;
  await expect(file.getByText('Went well')).toBeVisible();
  await file.close();
  await press(page, 'Actions: trial.txt');
  await press(page, 'Delete');
  await expect(page.getByText('No files')).toBeVisible();

  await press(page, 'Actions');
  await press(page, 'Ignore this candidate');
  await expect(heading(page, 'Candidate list')).toBeVisible();
  await expect(page.getByText('Amira Benali')).toBeHidden();
  await press(page, 'Settings');
  await page.getByRole('switch', { name: 'Exclude ignored candidates' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Amira Benali')).toBeVisible();
});

test('hundreds of candidates come page by page, and are all searched', async ({
  page,
  journey,
}) => {
  const asked = async () => (await journey.requests(LIST)).map(({ body }) => body);
  await openList(page, 'In a large company', 'markets');
  await page.getByText('Philippa Stone').hover();
  for (const skip of [25, 50]) {
    await page.mouse.wheel(0, 9000);
    // A list that still scrolls takes no presses.
    await button(page, 'Load more').hover();
    await press(page, 'Load more');
    await expect.poll(async () => (await asked()).at(-1)).toMatchObject({ skip, take: 25 });
    await expect(button(page, 'Load more'), 'the next ones come before it').toBeHidden();
  }
  const answer = await journey.hold(LIST);
  await page.getByRole('searchbox').fill('zoe fortin');
  await expect(button(page, 'Load more')).toBeHidden();
  await expect(page.getByText('No results')).toBeHidden();
  await answer();
  await expect(button(page, /^Zoé Fortin/)).toBeVisible();
  await expect(button(page, 'Load more')).toBeHidden();
});
