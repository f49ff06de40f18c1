import type { Page } from '@playwright/test';
import { fileEndpoints } from '@/model/organisation/endpoints';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import type { Role } from '../service/data/people';
import { dismissAlert } from './dismissAlert';
import { field, heading, press, tab } from './elements';
import { expect, test } from './journey';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const MESSAGES = chatEndpoints.getMessages;
const ROOMS = chatEndpoints.getRooms;
const FILTERS = chatEndpoints.getFilters;
const CREATE = chatEndpoints.createRoom;
const UPLOAD = fileEndpoints.uploadToChat;
const ARCHIVE = chatEndpoints.archiveRoom;
const composer = (page: Page) => field(page, 'Type a message...');
const send = (page: Page) => press(page, 'Submit');
/** In the room, not in the list beneath it. */
const message = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true });
/** Who has seen a message, once anybody has. */
const nextButton = (page: Page, text: string) =>
  message(page, text).locator('xpath=following::button[1]');

async function openRoom(page: Page, role: Role, name: string) {
  await signIn(page, role);
  await page.getByRole('tab', { name: /^Conversations/ }).click();
  await page.getByRole('button', { name }).first().click();
  await expect(heading(page, name)).toBeVisible();
  await expect(composer(page)).toBeVisible();
}

async function write(page: Page, text: string) {
  await composer(page).fill(text);
  await send(page);
}

test('two phones talk, and one of them is in the cellar for a while', async ({
  page: liam,
  journey,
  browser,
}) => {
  const samira = await openPhone(browser, journey);
  await liam.clock.install();
  await openRoom(liam, 'Employee', 'Old Port café');
  await openRoom(samira, 'Supervisor', 'Old Port café');

  await composer(samira).pressSequentially('Who');
  await expect(liam.getByRole('status')).toBeVisible();
  await write(samira, 'Who has the keys?');
  await expect(message(liam, 'Who has the keys?')).toBeVisible();
  await expect(nextButton(samira, 'Who has the keys?')).toHaveAccessibleName(/^Seen: Liam/);
  await composer(liam).fill('I do.');
  await composer(liam).press('Enter');
  await expect(message(samira, 'I do.')).toBeVisible();
  await expect(nextButton(liam, 'I do.')).toHaveAccessibleName(/^Seen: Samira/);

  await liam.context().setOffline(true);
  await dismissAlert(liam);
  await write(samira, 'Where are you?');
  await write(liam, 'In the cellar');
  await composer(liam).fill('with the milk');
  await liam.clock.fastForward('01:00');
  await dismissAlert(liam);
  await expect(composer(liam)).toHaveValue('In the cellar\nwith the milk');
  // Long enough for the token to expire, with which the chat was connected.
  await journey.advance({ minutes: 20 });
  await liam.context().setOffline(false);
  await expect(message(liam, 'Where are you?')).toHaveCount(1);
  await send(liam);
  await expect(samira.getByText('In the cellar')).toHaveCount(1);
});

test('a message ends in the room once, or with the reason in the composer', async ({
  page,
  journey,
}) => {
  await openRoom(page, 'Employee', 'Terrace');
  await journey.fail('CHAT message', { status: 400 });
  const release = await journey.hold('CHAT message');
  await write(page, 'Thirty chairs');
  await composer(page).fill('and a table');
  await release();
  await expect(page.getByRole('dialog')).toContainText('Out of order');
  await dismissAlert(page);
  await expect(composer(page)).toHaveValue('Thirty chairs\nand a table');

  await composer(page).fill('Thirty-two');
  await journey.drop('CHAT message', { hasActed: true });
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await expect(message(page, 'Thirty-two')).toHaveCount(1);
  await expect(composer(page)).toHaveValue('');

  await journey.drop('CHAT message');
  await write(page, 'Thirty-three');
  await dismissAlert(page);
  await send(page);
  await expect(message(page, 'Thirty-three')).toHaveCount(1);
  await expect(composer(page)).toHaveValue('');
});

test('a long talk opens at its end, and keeps its place wherever somebody reads', async ({
  page,
  journey,
}) => {
  const texts = Array.from({ length: 5000 }, (_, index) => `Message ${index + 1}`);
  await journey.write('marcus', 'room-terrace', ...texts);
  await openRoom(page, 'Employee', 'Terrace');
  await expect(message(page, 'Message 5000')).toBeInViewport();
  await expect(tab(page, 'Conversations')).toBeVisible();

  const seen = await journey.requests('CHAT seen');
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -1200);
  const read = message(page, 'Message 4960');
  await expect(read).toBeInViewport();
  await expect.poll(() => journey.requests(MESSAGES)).toHaveLength(2);
  const place = await read.boundingBox();
  await journey.write('marcus', 'room-terrace', 'Are you there?');
  await expect.poll(() => journey.requests('CHAT seen')).toHaveLength(seen.length + 1);
  expect(await read.boundingBox()).toEqual(place);

  await write(page, 'Yes');
  await expect(message(page, 'Yes')).toBeInViewport();

  await tab(page, 'Schedule').click();
  await journey.write('marcus', 'room-terrace', 'Good.');
  await expect(page).toHaveTitle(/^\(3\) /);
  await tab(page, 'Conversations, 1').click();
  await expect(message(page, 'Good.')).toBeInViewport();
  await expect(tab(page, 'Conversations')).toBeVisible();
  await expect(page).toHaveTitle(/^\(2\) /);

  // Also a room that is known already, whose newest message has just come.
  for (const list of ['Monday', 'Tuesday']) {
    await press(page, 'Back');
    await journey.write('marcus', 'room-terrace', `${list}\n`.repeat(15));
    await page.getByRole('button', { name: 'Terrace' }).first().click();
    await expect(page.getByText(list).last()).toBeInViewport({ ratio: 1 });
  }
});

test('whoever is taken out of a room learns it there', async ({ page, journey, browser }) => {
  await openRoom(page, 'Employee', 'Terrace');
  const olivia = await openPhone(browser, journey);
  await openRoom(olivia, 'Owner', 'Terrace');
  await press(olivia, 'Actions');
  await olivia.getByText('Edit', { exact: true }).click();
  await press(olivia, 'Remove: Liam O’Connor');
  await press(olivia, 'Save');
  await expect(composer(olivia)).toBeVisible();

  await composer(page).fill('Thirty-one');
  await expect(page.getByRole('alert')).toContainText('This no longer exists.');
  await expect(composer(page)).toBeHidden();
  // Below the reason, not the one in the header.
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect(page.getByRole('button', { name: /Old Port/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /Terrace/ })).toBeHidden();
});

test('a company that hides its people lists them only for administrators', async ({
  page,
  journey,
  browser,
}) => {
  await journey.hideMemberList();
  await openRoom(page, 'Employee', 'Terrace');
  await expect(page.getByLabel(/^Seen: /).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Seen|Actions|Terrace)/ })).toHaveCount(0);

  const olivia = await openPhone(browser, journey);
  await openRoom(olivia, 'Owner', 'Terrace');
  await press(olivia, 'Actions');
  await olivia.getByText('See participants').click();
  await expect(olivia.getByText('Liam O’Connor').last()).toBeVisible();
});

test('a room is made once, as soon as there is somebody to choose, and archived', async ({
  page,
  journey,
}) => {
  await signIn(page, 'Employee');
  await page.getByRole('tab', { name: /^Conversations/ }).click();
  const goOn = await journey.interrupt(FILTERS);
  await press(page, 'New conversation');
  await expect(page.getByRole('alert')).toContainText('Out of order');
  await press(page, 'Refresh');
  await goOn();
  await page.getByRole('checkbox', { name: /^Inès/ }).check();
  // As a thumb leaves it on the way to the list.
  await field(page, 'Room name').fill(' ');
  await journey.drop(CREATE, { hasActed: true });
  await press(page, 'Create');
  await dismissAlert(page);
  await press(page, 'Create');
  await expect(heading(page, 'Inès')).toBeVisible();
  expect(await journey.requests(CREATE)).toHaveLength(1);
  await press(page, 'Back');
  const room = page.getByRole('button', { name: /^Inès/ });
  await room.click();
  await press(page, 'Actions');
  await press(page, 'Archive');
  // As after an answer that was lost: what is archived already is no failure.
  await journey.fail(ARCHIVE, { status: 404, hasActed: true });
  await press(page, 'Confirm');
  await expect(room).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a search that fails does not read as one that found nothing', async ({ page, journey }) => {
  await signIn(page, 'Employee');
  await page.getByRole('tab', { name: /^Conversations/ }).click();
  const search = page.getByRole('searchbox');
  await search.fill('Nobody');
  await expect(page.getByText('No results')).toBeVisible();
  await journey.fail(ROOMS, { status: 500, times: 9 });
  await search.fill('Terrace');
  await expect(page.getByRole('alert')).toContainText('Out of order');
  await expect(page.getByText('No results')).toBeHidden();
  await press(page, 'Reset');
  await expect(search).toBeFocused();
});

test('the list of talks goes on by itself in a window that shows a whole page', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1440, height: 2560 });
  await signIn(page, 'In a large company');
  await page.getByRole('tab', { name: /^Conversations/ }).click();
  await expect(page.getByText('Bakery, Eastern Townships')).toBeVisible();
});

test('a talk opens at a picture that has come last', async ({ page, journey, browser }) => {
  await journey.write(
    'marcus',
    'room-terrace',
    ...Array.from({ length: 30 }, (_, i) => `Line ${i}`),
  );
  const olivia = await openPhone(browser, journey);
  await openRoom(olivia, 'Owner', 'Terrace');
  await press(olivia, 'Attachment');
  const chooser = olivia.waitForEvent('filechooser');
  await olivia.getByText('Select picture').click();
  await (await chooser).setFiles('pictures/home.png');
  await expect(olivia.getByRole('dialog')).toBeHidden();
  await composer(olivia).fill('The new menu');
  await journey.drop(UPLOAD);
  const release = await journey.hold(UPLOAD);
  await send(olivia);
  // Another one would take its place beside these words when it comes back.
  await expect(olivia.getByRole('button', { name: 'Attachment' })).toBeDisabled();
  await release();
  await dismissAlert(olivia);
  await expect(composer(olivia)).toHaveValue('The new menu');
  // What lies between the phone and the service may answer in its place.
  await journey.fail(UPLOAD, { status: 204 });
  await send(olivia);
  await dismissAlert(olivia);
  await expect(olivia.getByRole('button', { name: 'Remove: home.png' })).toBeVisible();
  await send(olivia);
  await expect(composer(olivia)).toHaveValue('');
  await olivia.waitForTimeout(1500);

  await openRoom(page, 'Employee', 'Terrace');
  await page.waitForTimeout(2000);
  await expect(page.getByRole('button', { name: /home/ }).last()).toBeInViewport({ ratio: 1 });
});
