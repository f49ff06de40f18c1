import type { Page } from '@playwright/test';
import { announcementEndpoints } from '@/model/scheduling/chat/announcementEndpoints';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { dismissAlert } from './dismissAlert';
import { field, heading, press } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const LIST = announcementEndpoints.getAll;
const CREATE = announcementEndpoints.create;
const ARCHIVE = announcementEndpoints.archive;
const ANSWER = chatEndpoints.answerPoll;
const row = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ hasNotText: 'Archive' }).last();
const answer = (page: Page, name: string) => page.getByRole('radio', { name });

test('an announcement with a file and a poll goes out once, and is read and answered', async ({
  page,
  journey,
  browser,
}) => {
  await signIn(page, 'Owner');
  await page.getByRole('button', { name: /Announcements/ }).click();
  await press(page, 'Create Announcement');
  const title = heading(page, 'Create Announcement');
  const hidden = () => title.evaluate((text) => text.scrollWidth - text.clientWidth);
  await expect.poll(hidden, 'what the bar cuts off').toBe(0);
  await field(page, 'Title').fill(' ');
  await press(page, 'Next');
  await expect(page.getByText('The field is required.')).toHaveCount(2);
  await field(page, 'Title').fill('Inventory');
  await field(page, 'Message').fill('Who can come?\n<b>See</b> example.com/list');
  for (const [i, content] of ['A to F', 'G to M'].entries()) {
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Attached files (optional)');
    await page.getByText('Select file').click();
    await (
      await chooser
    ).setFiles({ name: 'shelves.txt', mimeType: 'text/plain', buffer: Buffer.from(content) });
    await expect(page.getByRole('button', { name: 'shelves.txt', exact: true })).toHaveCount(i + 1);
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await answer(page, 'Poll').click();
  await field(page, 'Poll 1').fill('Me');
  await answer(page, 'Poll').click();
  await press(page, 'Add an answer');
  await page.getByRole('button', { name: 'Next' }).dblclick();

  const missing = page.getByText('The field is required.').filter({ visible: true });
  await expect(missing).toHaveCount(0);
  await press(page, 'Create');
  await expect(missing).toBeVisible();
  await page.getByRole('tab', { name: 'Teams' }).click();
  await page.getByRole('checkbox', { name: 'Old Port' }).click();
  await page.goBack();
  await expect(field(page, 'Title')).toHaveValue('Inventory');
  await expect(field(page, 'Poll 1')).toHaveValue('Me');
  await press(page, 'Next');
  await expect(page.getByRole('button', { name: 'Create', exact: true })).toBeFocused();
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Create');
  await dismissAlert(page);
  await press(page, 'Create');
  await expect(heading(page, 'Inventory')).toBeVisible();
  expect(await journey.requests(CREATE)).toHaveLength(1);

  const liam = await openPhone(browser, journey);
  await signIn(liam, 'Employee');
  await liam.getByRole('tab', { name: /^Notifications/ }).click();
  await row(liam, 'New announcement Inventory').click();
  await row(liam, 'Inventory').click();
  await expect(liam.getByText('<b>See</b>').last()).toBeVisible();
  for (const [i, content] of ['A to F', 'G to M'].entries()) {
    const file = liam.waitForEvent('popup');
    await liam.getByRole('link', { name: 'shelves' }).nth(i).click();
    await expect((await file).getByText(content)).toBeVisible();
  }

  await expect(liam.getByRole('radio')).toHaveCount(2);
  await journey.fail(ANSWER, { status: 403 });
  await answer(liam, 'Me').click();
  await dismissAlert(liam);
  await expect(answer(liam, 'Me')).not.toBeChecked();
  await journey.drop(ANSWER, { hasActed: true });
  await answer(liam, 'Me').dblclick();
  await dismissAlert(liam);
  await expect(answer(liam, 'Me 1/')).toBeChecked();
  expect(await journey.requests(ANSWER)).toHaveLength(2);

  await press(page, 'Back');
  await row(page, 'Inventory').click();
  await press(page, 'Members: Me');
  await expect(page.getByText('Liam O’Connor')).toBeVisible();
  await press(page, 'Back');
  await page.getByRole('button', { name: /^Message seen by 1 person/ }).click();
  await expect(page.getByText('Seen on')).toBeVisible();

  await press(page, 'Back');
  await press(page, 'Back');
  const release = await journey.hold(LIST);
  await journey.drop(ARCHIVE, { hasActed: true });
  for (const isAnswered of [false, true]) {
    const archive = page.getByRole('button', { name: 'Archive' }).first();
    await row(page, 'Inventory').hover();
    await expect(archive, 'for a mouse, which cannot swipe').toBeInViewport();
    await archive.click();
    await press(page, 'Confirm');
    if (isAnswered) continue;
    await dismissAlert(page);
    await expect(row(page, 'Inventory'), 'back in its place').toBeInViewport({ ratio: 1 });
  }
  await expect.poll(async () => (await journey.requests(ARCHIVE)).length).toBe(2);
  await expect(page.getByRole('status').last()).toHaveText('Done');
  await release();
  await expect(row(page, 'Summer party')).toBeVisible();
  await expect(page.getByText('Inventory')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The button that had the focus went with its row.
  await expect(heading(page, 'Announcements')).toBeFocused();
});

test('what is corrected after a lost answer waits behind the announcement that went out', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Owner');
  await page.getByRole('button', { name: /Announcements/ }).click();
  await press(page, 'Create Announcement');
  await field(page, 'Title').fill('Inventory');
  await field(page, 'Message').fill('Who can come on Sundai?');
  await press(page, 'Next');
  await page.getByRole('tab', { name: 'Teams' }).click();
  await page.getByRole('checkbox', { name: 'Old Port' }).click();
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Create');
  await dismissAlert(page);
  await page.goBack();
  await field(page, 'Message').fill('Who can come on Sunday?');
  await press(page, 'Next');
  await press(page, 'Create');
  await expect(page.getByRole('dialog')).toContainText('Created by Olivia');
  await dismissAlert(page);
  await expect(page.getByText('Who can come on Sundai?').last()).toBeVisible();
  expect(await journey.requests(CREATE)).toHaveLength(1);
  await press(page, 'Back');
  await press(page, 'Create');
  await expect(page.getByText('Who can come on Sunday?').last()).toBeVisible();
  expect(await journey.requests(CREATE)).toHaveLength(2);
});

test('an announcement that was read is new nowhere', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await page.getByRole('button', { name: /^Summer party/ }).click();
  await expect(answer(page, 'Friday')).toBeVisible();
  await expect(page.getByRole('button', { name: /seen by|^Members/ })).toBeHidden();
  await press(page, 'Close');
  const goOn = await journey.interrupt(LIST);
  await page.getByRole('button', { name: /^3 Announcements/ }).click();
  await expect(page.getByRole('alert')).toContainText('Out of order');
  await press(page, 'Refresh');
  await goOn();
  await expect(row(page, 'New espresso machine')).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Archive|Create Announcement)$/ })).toBeHidden();
});
