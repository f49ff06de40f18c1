import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { AppState, Platform } from 'react-native';
import { PositionError } from './DevicePosition';
import { findPosition, followPosition } from './position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getCurrentPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

const here = { coords: { latitude: 45.5, longitude: -73.5, accuracy: 5 }, timestamp: 1 };
const { PERMISSION_DENIED, POSITION_UNAVAILABLE, TIMEOUT } = PositionError;

const allow = (accuracy: 'fine' | 'coarse' | 'reduced' | 'none') => {
  const system = accuracy === 'reduced' ? 'ios' : 'android';
  const permission = { granted: accuracy !== 'none', [system]: { accuracy } } as never;
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(permission);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(permission);
};

beforeEach(() => allow('fine'));

it.each<[string, Parameters<typeof allow>[0], () => Promise<unknown>, object]>([
  ['is found', 'fine', async () => here, here],
  ['may not be known', 'none', async () => here, { code: PERMISSION_DENIED }],
  ['may be known roughly', 'coarse', async () => here, { code: PERMISSION_DENIED }],
  ['an iPhone tells roughly', 'reduced', async () => here, { code: PERMISSION_DENIED }],
  [
    'cannot be found while the phone has that switched off',
    'fine',
    () => Promise.reject(new Error('Off')),
    { code: POSITION_UNAVAILABLE, message: 'Off' },
  ],
  ['takes too long', 'fine', () => new Promise(() => {}), { code: TIMEOUT }],
])('a position that %s ends the search', async (_, permission, answer, expected) => {
  jest.useFakeTimers();
  allow(permission);
  jest.mocked(getCurrentPositionAsync).mockImplementation(answer as never);
  const search = findPosition();
  await jest.advanceTimersByTimeAsync(15_000);
  await expect(search).resolves.toMatchObject(expected);
  jest.useRealTimers();
});

it('a locked phone searches no further for what can do without a position', async () => {
  jest.useFakeTimers();
  jest.mocked(getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const search = findPosition(false);
  await jest.advanceTimersByTimeAsync(0);
  for (const [, tell] of listen.mock.calls) tell('background');
  await expect(search).resolves.toMatchObject({ code: TIMEOUT });
  jest.useRealTimers();
});

it('asks whoever refuses once: Android pauses the app for each question', async () => {
  jest.clearAllMocks();
  const refused = { granted: false, status: 'denied' };
  const open = { ...refused, status: 'undetermined' };
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(refused as never);
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValueOnce(open as never);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(refused as never);
  for (const _ of ['at first', 'back from the question'])
    await expect(findPosition()).resolves.toMatchObject({ code: PERMISSION_DENIED });
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

it('an iPhone that is locked takes its question away: nobody waits for the answer', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const open = { granted: false, status: 'undetermined' } as never;
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(open);
  jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise(() => {}));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const search = findPosition();
  await new Promise(process.nextTick);
  for (const [, tell] of listen.mock.calls) tell('background');
  await expect(search).resolves.toMatchObject({ code: PERMISSION_DENIED });
  jest.restoreAllMocks();
});

it('follows nobody who has left before the phone was ready', async () => {
  const remove = jest.fn();
  const onChange = jest.fn();
  jest.mocked(watchPositionAsync).mockImplementation(async (_, tell) => {
    tell(here as never);
    return { remove };
  });
  followPosition(onChange)();
  await new Promise(process.nextTick);
  expect(remove).toHaveBeenCalled();
  expect(onChange).not.toHaveBeenCalled();
});
