import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { createSite } from '../service/createSite';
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
  for (let row = 0; row < 40; row++) await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page.getByRole('button', { name: 'Remove: Sébastien Anderson' })).toBeVisible();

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
  await journey.fail('GET v1/groups/{groupId}/divisions', { status: 500, times: 20 });
  await page.goto(gallery('pickers'));
  await page.getByText('teams by division').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('checkbox', { name: 'Bakery, Maritimes' })).toBeVisible();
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
