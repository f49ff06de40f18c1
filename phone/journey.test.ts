import { screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { accountEndpoints } from '@/model/account/endpoints';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import type { DevicePosition } from '@/platform/DevicePosition';
import {
  answerForm,
  closeApp,
  findRequests,
  hear,
  lockUntil,
  openApp,
  press,
  pressLink,
  pressNamed,
  see,
  seeDocument,
  seePicture,
  showsMessage,
  signIn,
  write,
} from './openApp';

const shift = { destination: 'EVENT_DETAIL', objectId: 'shift-1', groupId: 'lafleur' };

beforeAll(openApp);
afterAll(closeApp);

async function openSettings(company: string) {
  await screen.findByRole('heading', { name: company });
  // The one before stays behind a dialog of that name until the company opens.
  await waitFor(() => expect(screen.queryByText('Cancel')).toBeNull());
  await pressNamed(/^Settings/);
}

it('opens the shift of a link once somebody has signed in', async () => {
  await screen.findByText('Log in');
  pressLink(shift);
  await signIn('Employee');
  await screen.findByRole('heading', { name: 'Shift' });
  await pressNamed('Close');
  // Android takes away all messages with it: only the login may.
  const { setBadgeCountAsync } = globalThis.expo.modules.ExpoBadgeModule;
  expect(setBadgeCountAsync.mock.calls.flat().filter((count: number) => !count)).toEqual([0]);
});

it('lets an employee clock in, talk, look at a shift and choose a photo', async () => {
  await press('Start working');
  await answerForm('Yes', 'No');
  // Into the pocket with it.
  await lockUntil(async () =>
    expect(await findRequests(clockingEndpoints.dryRunClockIn)).toHaveLength(1),
  );
  await press('No');
  await see('Working');
  const [punch] = await findRequests(clockingEndpoints.clockIn);
  const { at, geoInfo } = punch!.body as { at: number; geoInfo: DevicePosition };
  expect(Math.abs(geoInfo.timestamp - at)).toBeLessThan(60_000);

  await pressNamed(/^Conversations/);
  await press('Old Port café');
  await write('Type a message...', 'Hello from a phone');
  await pressNamed('Submit');
  await see('Hello from a phone');
  await hear('samira', 'room-old-port', 'Who has the keys?');
  await see('Who has the keys?');
  const message = { action: 'CHAT', objectId: 'room-old-port' };
  await expect(showsMessage(message)).resolves.toBe(false);
  await write('Type a message...', 'I do');
  pressLink(shift);
  await screen.findByRole('heading', { name: 'Shift' });
  await pressNamed('Close');
  // Whoever is at work sees the clock first.
  await see('End working');
  await pressNamed('Close');
  await pressNamed(/^Conversations/);
  await press('Old Port café');
  await screen.findByDisplayValue('I do');
  await pressNamed('Back');
  await expect(showsMessage(message)).resolves.toBe(true);

  await pressNamed(/^Notifications/);
  await see(/ ago$/);

  await pressNamed('Schedule');
  await press('Marcus Reid');
  await see('12 rue de la Commune, Montréal');
  await pressNamed('Close');

  await pressNamed(/^Settings/);
  await press('My profile');
  await pressNamed('Select picture');
  await press('Select picture');
  await seePicture(/^data:image/);
  await pressNamed('Back');
  // What this person was told lies on the phone until then, and no longer.
  const { dismissAllNotificationsAsync } = globalThis.expo.modules.ExpoNotificationPresenter;
  dismissAllNotificationsAsync.mockClear();
  await press('Logout');
  await see('Log in');
  expect(dismissAllNotificationsAsync).toHaveBeenCalled();
  expect(await findRequests(accountEndpoints.registerDevice)).toHaveLength(1);
  expect(await findRequests(accountEndpoints.unregisterDevice)).toHaveLength(1);
});

it('opens another company', async () => {
  await signIn('In seven companies');
  await press('Lafleur Bakery');
  // Whoever is at work sees the clock first.
  await pressNamed('Close');
  await openSettings('Lafleur Bakery');
  await press('Lafleur Bakery');
  await press('Harbour View Hotel');
  await openSettings('Harbour View Hotel');
  await press('Logout');
});

it('lets an administrator swipe back from a member also after a note', async () => {
  await signIn('Administrator');
  await pressNamed(/^Settings/);
  await press('My profile');
  await press('Info');
  const countStill = () => screen.UNSAFE_queryAllByProps({ gestureEnabled: false }).length;
  const before = countStill();
  await press('Add note');
  expect(countStill() > before).toBe(Platform.OS === 'ios');
  await pressNamed('Cancel');
  expect(countStill()).toBe(before);
  await pressNamed('Lafleur Bakery');
});

it('asks nothing more about a screen once a message has opened another', async () => {
  await pressNamed('Add');
  await see('Create Shift');
  pressLink(shift);
  await waitFor(() => expect(screen.queryByText('Create Shift')).toBeNull());
  await pressNamed('Close');
  await pressNamed('Schedule');
  await press('Marcus Reid');
  await pressNamed('Actions');
  await see('Delete');
  pressLink(shift);
  await waitFor(() => expect(screen.queryByText('Delete')).toBeNull());
  await pressNamed('Actions');
  await press('Delete');
  await see('Do you really want to delete this shift?');
  pressLink(shift);
  await waitFor(() => expect(screen.queryByText(/Do you really want/)).toBeNull());
  await pressNamed('Close');
});

it('lets an administrator swipe announcements, no half-written one away, and look at its files', async () => {
  await press('Announcements');
  await see('Which evening suits you best?');
  await pressNamed('Create Announcement');
  await write('Title', 'Half of');
  const still = screen.UNSAFE_getAllByProps({ gestureEnabled: false });
  // Neither swiped back to the list, nor pulled down with what is around it.
  expect(new Set(still.map(({ props }) => props.stackPresentation))).toEqual(
    new Set(['push', 'modal']),
  );

  await pressNamed('Attached files (optional)');
  await press('Select file');
  await press('Rota.pdf');
  await seeDocument('Rota.pdf');
});
