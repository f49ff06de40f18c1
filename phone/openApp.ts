import {
  cleanup,
  configure,
  render,
  screen,
  userEvent,
  waitFor,
} from '@testing-library/react-native';
import axios from 'axios';
import { createElement } from 'react';
import {
  AppRegistry,
  AppState,
  DeviceEventEmitter,
  Image,
  Linking,
  NativeModules,
  Platform,
} from 'react-native';
import { Client } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import { accounts } from '../service/accounts';
import type { Role } from '../service/data/people';
import { journeyEndpoints } from '../service/journeys/endpoints';

declare global {
  /** The journey's own company on the local service. */
  var journeyId: string;
}

const client = new Client(axios.create({ baseURL: process.env.EXPO_PUBLIC_API_URL }));
client.transport.interceptors.response.use(({ data }) => data);
const user = userEvent.setup();

/** Android runs no timer of an app that is paused. */
function pauseTimers(): void {
  const { setTimeout } = globalThis;
  const wait = (run: (...values: unknown[]) => void, time?: number, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      if (AppState.currentState === 'background') timer.refresh();
      else run(...values);
    }, time);
    return timer;
  };
  Object.assign(globalThis, { setTimeout: wait });
}

/** Starts the app as a phone does. */
export async function openApp(): Promise<void> {
  configure({ asyncUtilTimeout: 30_000 });
  if (Platform.OS === 'android') pauseTimers();
  // The app moves by itself, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  globalThis.journeyId = (await client.send(journeyEndpoints.start, {})).journeyId;
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('../index');
  const [, getRoot] = register.mock.lastCall!;
  render(createElement(getRoot()));
}

export async function closeApp(): Promise<void> {
  cleanup();
  const { faults } = await client.send(journeyEndpoints.end, { params: { journeyId } });
  // What the service did not understand.
  expect(faults).toEqual([]);
}

/** Somebody else writes in a room of the chat. */
export const hear = (person: string, roomId: string, text: string) =>
  client.send(journeyEndpoints.write, {
    params: { journeyId },
    body: { person, roomId, texts: [text] },
  });

/** What the service has been asked by now. */
export const findRequests = ({ method, path }: Pick<Endpoint, 'method' | 'path'>) =>
  client.send(journeyEndpoints.getRequests, {
    params: { journeyId },
    query: { endpoint: `${method} ${path}` },
  });

const setAppState = (app_state: string) =>
  DeviceEventEmitter.emit('appStateDidChange', { app_state });

/** Somebody locks an Android phone until something has happened; an iPhone stays in the hand. */
export async function lockUntil(hasHappened: () => Promise<void>): Promise<void> {
  if (Platform.OS === 'android') setAppState('background');
  await waitFor(hasHappened);
  if (Platform.OS === 'android') setAppState('active');
}

/** Whether a push message shows that comes while the app is open. */
export async function showsMessage(data: Record<string, string>): Promise<boolean> {
  const { handleNotificationAsync } = globalThis.expo.modules.ExpoNotificationsHandlerModule;
  handleNotificationAsync.mockClear();
  const notification = { request: { content: { data }, trigger: null } };
  DeviceEventEmitter.emit('onHandleNotification', { id: 'message', notification });
  const [, behavior] = await waitFor(() => {
    expect(handleNotificationAsync).toHaveBeenCalled();
    return handleNotificationAsync.mock.lastCall;
  });
  return behavior.shouldShowBanner;
}

/** Somebody presses a link to the app elsewhere on the phone. */
export function pressLink(parameters: Record<string, string>): void {
  // The navigation listens as well, and leads nowhere.
  for (const [, onLink] of jest.mocked(Linking.addEventListener).mock.calls)
    onLink({ url: `tandro://?${new URLSearchParams(parameters)}` });
}

export const see = (text: string | RegExp) => screen.findAllByText(text);

export const seePicture = (address: RegExp) =>
  waitFor(() => {
    const addresses = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);
    expect(addresses).toContainEqual(expect.stringMatching(address));
  });

export const seeDocument = (name: string) =>
  waitFor(() => expect(NativeModules.RNDocumentViewer.viewDocument.mock.lastCall).toContain(name));

/** Of several, the one in front comes last; what has just come may not take a press yet. */
async function pressLast(find: () => ReturnType<typeof screen.getAllByText>) {
  const last = await waitFor(() => {
    const found = find().at(-1)!;
    expect(found).toBeEnabled();
    return found;
  });
  await user.press(last);
}

export const press = (text: string) => pressLast(() => screen.getAllByText(text));
/** For what has a name in place of a text, such as the tabs. */
export const pressNamed = (name: string | RegExp) =>
  pressLast(() => screen.getAllByLabelText(name));

export const write = async (label: string, text: string) =>
  user.type(await screen.findByLabelText(label), text);

export async function signIn(role: Role): Promise<void> {
  const { userName, password } = accounts.find((one) => one.role === role)!;
  await write('Email or phone number', userName);
  await write('Password', password);
  await press('Log in');
}

export async function answerForm(...answers: string[]): Promise<void> {
  for (const [place, name] of answers.entries())
    await user.press((await screen.findAllByRole('radio', { name }))[place]!);
  await press('Confirm');
}
