import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { organisationEndpoints } from '@/model/organisation/endpoints';
import { createSite } from '../service/createSite';
import { hold } from './elements';
import { expect, test } from './journey';

// One worker, and so one build of the page that shows what no screen uses yet.
test.describe.configure({ mode: 'default' });

const site = createSite('dist/gallery');
const gallery = (page: string) =>
  `http://localhost:${(site.server.address() as AddressInfo).port}/#${page}`;

test.beforeAll(async () => {
  test.setTimeout(180_000);
  execFileSync('node', ['scripts/build.mjs', 'gallery']);
  await site.listen({ host: 'localhost', port: 0 });
});
test.afterAll(() => site.close());

test('chooses among 2,000 people by search, by keyboard and all at once', async ({ page }) => {
  await page.goto(gallery('selector'));
  const sendTo = page.getByLabel('Send to:');
  await page.getByRole('checkbox', { name: 'Aïcha Anderson' }).focus();
  await hold(page, 'Tab', 40);
  await page.keyboard.press('Space');
  await expect(page.getByRole('button', { name: 'Remove: Sébastien Anderson' })).toBeVisible();

  await sendTo.fill('a');
  await page.getByRole('checkbox', { name: 'Aïcha Anderson' }).hover();
  await page.mouse.wheel(0, 10_000);
  await sendTo.fill('mathis');
  await expect(page.getByRole('checkbox', { name: 'Mathis Anderson' })).toBeInViewport();
  await sendTo.fill('etienne zimm');
  await page.getByRole('checkbox', { name: 'Étienne Zimmermann' }).click();
  await expect(page.getByRole('button', { name: 'Remove: Étienne Zimmermann' })).toBeVisible();
  await expect(sendTo).toHaveValue('');

  await page.getByRole('checkbox', { name: 'All employees' }).click();
  await expect(page.getByText('2000 Employees')).toBeVisible();
  await sendTo.press('Backspace');
  await expect(page.getByText('2000 Employees')).toBeHidden();
});

test('offers the teams although their divisions cannot be had', async ({ page, journey }) => {
  await journey.fail(organisationEndpoints.getDivisions, { status: 500, times: 20 });
  await page.goto(gallery('pickers'));
  await page.getByText('teams by division').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox', { name: 'Bakery, Maritimes' }).hover();
  await page.mouse.wheel(0, 10_000);
  await sheet.getByRole('searchbox').fill('b');
  await expect(sheet.getByRole('checkbox').first()).toBeInViewport();
  await sheet.getByRole('searchbox').fill('fish');
  await expect(sheet.getByRole('checkbox')).toHaveCount(5);
  await sheet.getByRole('checkbox', { name: 'Fish, Québec City' }).click();
  await sheet.getByRole('button', { name: 'Select' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Fish, Québec City')).toBeVisible();
});

test('shows a chosen picture, but runs no chosen page', async ({ page, context }) => {
  await page.goto(gallery('forms'));
  const open = async (name: string, mimeType: string) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Fichier de 1 Mo' }).click();
    await (await chooser).setFiles({ name, mimeType, buffer: Buffer.from('<svg/>') });
    await page.getByRole('button', { name }).click();
  };
  const picture = context.waitForEvent('page');
  await open('plan.png', 'image/png');
  await picture;
  for (const [name, type] of [
    ['plan.svg', 'image/svg+xml'],
    ['plan.html', 'text/html'],
  ] as const) {
    const download = page.waitForEvent('download');
    await open(name, type);
    expect((await download).suggestedFilename()).toBe(name);
  }
});

test('uploads a chosen picture whole, and refuses one that is too large', async ({ page }) => {
  await page.goto(gallery('upload'));
  const choose = async (buffer: Buffer) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Picture' }).click();
    await (await chooser).setFiles({ name: 'Zoë.png', mimeType: 'image/png', buffer });
  };
  await choose(Buffer.alloc(1_000_001));
  await expect(page.getByRole('dialog')).toContainText('The file size is too large.');
  await page.getByRole('dialog').getByRole('button').click();

  const picture = readFileSync('assets/images/announcements.png');
  await choose(picture);
  await expect(page.locator('img[src^="data:"]')).toHaveAttribute(
    'src',
    `data:image/png;base64,${picture.toString('base64')}`,
  );
});

test('takes the second press of a double one neither for an answer nor for a no', async ({
  page,
}) => {
  await page.goto(gallery('dialogs'));
  const dialog = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Two questions' }).dblclick();
  await dialog.getByRole('button', { name: 'OK' }).dblclick();
  await expect(dialog).toContainText('Second question');
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Answer: confirmed', { exact: true })).toBeVisible();
});

test('a key that is held down answers no question that opens meanwhile', async ({ page }) => {
  await page.goto(gallery('dialogs'));
  const dialog = page.getByRole('dialog');
  await page.keyboard.down('Escape');
  await page.getByRole('button', { name: 'Two questions' }).click();
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toContainText('Second question');
  // Pressed again without having been released, a key repeats.
  await page.keyboard.down('Escape');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Answer: confirmed twice')).toBeVisible();
});

test('keeps what was typed when something beside it is pressed', async ({ page }) => {
  await page.goto(gallery('dialogs'));
  await page.getByRole('button', { name: 'Prompt' }).click();
  const note = page.getByRole('dialog').getByRole('textbox');
  await note.fill('Ill until Friday');
  await page.mouse.click(5, 400);
  await expect(note).not.toBeFocused();
  await expect(note).toHaveValue('Ill until Friday');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(note).toBeHidden();
});

test('brings a sheet back that its owner keeps', async ({ page }) => {
  await page.goto(gallery('sheets'));
  const note = page.getByRole('dialog').getByRole('textbox');
  await page.getByRole('button', { name: 'Edit sheet' }).click();
  await note.fill('Ill until Friday');
  await page.getByText('Modifier la note').hover();
  await page.mouse.down();
  await page.mouse.move(200, 840, { steps: 5 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(note).toBeInViewport({ ratio: 1 });
  await expect(note).toHaveValue('Ill until Friday');
});

test('opens a long choice where it stands, and lets the arrow keys look around', async ({
  page,
}) => {
  await page.goto(gallery('sheets'));
  const chosen = page.getByRole('button', { name: 'Équipe de soins' });
  const option = (number: number) =>
    page.getByRole('radio', { name: `Équipe de soins ${number}`, exact: true });
  await chosen.click();
  await option(2).focus();
  await hold(page, 'ArrowDown', 43);
  await page.keyboard.press('Space');
  await expect(chosen).toContainText('Équipe de soins 45');

  await chosen.click();
  await expect(option(45)).toBeInViewport({ ratio: 1 });
  await page.getByRole('searchbox').fill('nobody');
  await expect(page.getByRole('dialog')).toContainText('No results');
});

test('chooses the next radio with the arrow keys, and passes tabs', async ({ page }) => {
  await page.goto(gallery('display'));
  await page.getByRole('radio', { checked: true }).press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Autre' })).toBeChecked();

  await page.goto('about:blank');
  await page.goto(gallery('selector'));
  await page.getByRole('tab', { name: 'Employees' }).press('ArrowLeft');
  await expect(page.getByRole('tab', { name: 'Locations', selected: false })).toBeFocused();
  await page.keyboard.press('Space');
  await expect(page.getByRole('tab', { name: 'Locations', selected: true })).toBeVisible();
});

test('breaks no word of texts twice as large', async ({ page }) => {
  // As with the browser's own setting, from the first line of the page on.
  await page.route(/\/$/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(
      '<head>',
      '<head><style>html{font-size:2rem}</style>',
    );
    await route.fulfill({ response, body });
  });
  const open = async (name: string, ...buttons: string[]) => {
    // Another page of the gallery is the same one to the browser.
    await page.goto('about:blank');
    await page.goto(gallery(name));
    for (const button of buttons) await page.getByRole('button', { name: button }).click();
    await expect(page.getByRole(buttons.length ? 'dialog' : 'button').first()).toBeVisible();
    expect(await page.evaluate(findBrokenWords), [name, ...buttons].join(', ')).toEqual([]);
  };
  for (const name of ['dialogs', 'display', 'forms', 'sheets']) await open(name);
  await open('dialogs', 'Full dialog');
  await open('sheets', 'Date');
  await open('sheets', 'Edit sheet', 'Continuer');
});

function findBrokenWords(): string[] {
  const words: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    for (const { 0: word, index } of text.data.matchAll(/[^\s-]+/g)) {
      const range = document.createRange();
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      const lines = new Set(Array.from(range.getClientRects(), ({ top }) => Math.round(top)));
      if (lines.size > 1) words.push(word);
    }
  }
  return words;
}
