/*
 * Drives a ChatConnection on fake timers, with socket.io and the token store mocked. Each call of
 * `io` adds a FakeSocket to `sockets`, so the length of that list tells how many connections were
 * opened. The tests play the service: `hear` brings in an event, and `answer` acknowledges
 * something that was sent. Between these steps `settle` lets pending promises run, because the
 * connection passes through several awaits before it opens or emits anything.
 */
import { io } from 'socket.io-client';
import { isWithoutAnswer } from '@/http/HttpError';
import { currentAccessToken } from '@/http/tokenStore';
import { ChatConnection } from './ChatConnection';

jest.mock('socket.io-client');
jest.mock('@/http/tokenStore');
jest.mock('@/http/locale', () => ({ currentLanguage: 'fr' }));

/** One end of a connection, with the other end in the test's hands. */
class FakeSocket {
  connected = false;
  /**
   * While this is true, ChatConnection leaves reconnecting to the library. Tests set it to false
   * to act out a refusal after which the library stays idle.
   */
  active = true;
  readonly sent: { event: string; answer: (failure: Error | null) => void }[] = [];
  private readonly listeners: [event: string, listener: (value?: unknown) => void][] = [];

  readonly connect = jest.fn();
  readonly close = jest.fn(() => (this.connected = false));
  readonly on = (event: string, listener: () => void) => (
    this.listeners.push([event, listener]),
    this
  );
  /**
   * Keeps its listener after the first event, unlike the library's own; it goes when `off` is
   * called.
   */
  readonly once = this.on;
  /**
   * Ignores the limit it is given, so an emitted event stays unanswered until the test calls its
   * `answer`.
   */
  readonly timeout = () => ({
    emit: (event: string, _content: unknown, answer: (failure: Error | null) => void) =>
      this.sent.push({ event, answer }),
  });

  off(event: string, listener?: () => void) {
    // Goes backwards because `splice` moves later entries down, which would make a forward loop
    // skip one.
    for (let at = this.listeners.length - 1; at >= 0; at--) {
      const [name, one] = this.listeners[at] ?? [];
      if (name === event && (!listener || one === listener)) this.listeners.splice(at, 1);
    }
    // Returned for chaining: the connection calls `off` three times in a row and then `close`.
    return this;
  }

  hear(event: string, value?: unknown) {
    if (event === 'connect') this.connected = true;
    // The filtered copy keeps the loop steady if a listener removes itself or others while it
    // runs.
    const heard = this.listeners.filter(([name]) => name === event);
    for (const [, listener] of heard) listener(value);
  }
}

const ofRoom = { groupId: 'lafleur', roomId: 'room' };
const message = { ...ofRoom, message: 'Hi' };
let sockets: FakeSocket[];
let connection: ChatConnection;
const tryToken = jest.fn();
/**
 * Moves the clock by nothing, but lets the promises that are already resolved run on.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(async () => {
  jest.useFakeTimers();
  sockets = [];
  jest.mocked(currentAccessToken).mockResolvedValue('old');
  jest.mocked(io).mockImplementation(() => {
    sockets.push(new FakeSocket());
    return sockets.at(-1) as never;
  });
  tryToken.mockReset().mockResolvedValue([]);
  connection = new ChatConnection({ url: 'https://chat', onChange: jest.fn(), tryToken });
  // The constructor reads the token asynchronously, so the first socket exists only after this.
  await settle();
});
afterEach(() => {
  connection.close();
  jest.useRealTimers();
});

it('hears in the language of the app why something is refused', () => {
  const headers = { 'Accept-Language': 'fr' };
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ extraHeaders: headers });
});

it('refuses only what was refused: one goes out at a time', async () => {
  const [socket] = sockets;
  socket?.hear('connect');
  const typing = connection.send('typing', { ...ofRoom, isTyping: true });
  // Waits behind the typing event, so the exception below can reject only that one.
  const sent = connection.send('message', message);
  const failure = expect(typing).rejects.toThrow('Not here');
  await settle();
  socket?.hear('exception', { response: { data: { message: 'Not here' } } });
  await failure;
  await settle();
  // The message went out although the event before it was refused: a failure frees the turn for
  // the next.
  expect(socket?.sent.map(({ event }) => event)).toEqual(['typing', 'message']);
  socket?.sent[1]?.answer(null);
  await expect(sent).resolves.toBeUndefined();
});

it('sends once there is a connection, and gives up after a quarter of a minute', async () => {
  const sent = connection.send('message', message);
  // Uses up 5 of the 15 seconds a message has, while it waits for the connection.
  await jest.advanceTimersByTimeAsync(5000);
  sockets[0]?.hear('connect');
  await settle();
  sockets[0]?.sent[0]?.answer(null);
  await expect(sent).resolves.toBeUndefined();

  // Only marks the fake as disconnected. The connection still holds this socket, so the next
  // message waits for a "connect" that does not come.
  sockets[0]?.close();
  const lost = connection.send('message', message).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(isWithoutAnswer(await lost)).toBe(true);
});

it('has its token renewed when it is refused for an old one, and connects again', async () => {
  const [first] = sockets;
  if (first) first.active = false;
  tryToken.mockImplementation(async () => {
    jest.mocked(currentAccessToken).mockResolvedValue('new');
  });
  // Leads to `tryToken`, then to a second look at the token. As "new" differs from "old", the
  // first socket is closed and another one opened.
  first?.hear('connect_error', new Error('Unauthorized'));
  await settle();
  expect(first?.close).toHaveBeenCalled();
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { token: 'new' } });
});

it('tries again with a good token after a refusal that had another reason', async () => {
  const [socket] = sockets;
  if (socket) socket.active = false;
  socket?.hear('connect_error', new Error('Full'));
  // The token is still "old", so no new socket is opened; the same one connects again after the
  // pause of 5000 milliseconds.
  await jest.advanceTimersByTimeAsync(5000);
  expect(socket?.connect).toHaveBeenCalledTimes(1);
  expect(sockets).toHaveLength(1);
});

it('opens nothing after its end, whatever was still on its way', async () => {
  const [socket] = sockets;
  tryToken.mockImplementation(async () => {
    jest.mocked(currentAccessToken).mockResolvedValue('new');
  });
  socket?.hear('connect_error', new Error('Unauthorized'));
  // Comes while the renewal is still pending. The new token does arrive later, but a closed
  // connection no longer opens a socket for it.
  connection.close();
  await settle();
  expect(sockets).toHaveLength(1);
});

it('changes to a renewed token once the answer to what is being sent has come', async () => {
  sockets[0]?.hear('connect');
  // The token is checked every 30 seconds. The message goes out at 29, the check at 30 finds a
  // connected socket and waits for the answer, so at 31 there is still one socket.
  await jest.advanceTimersByTimeAsync(29_000);
  const sent = connection.send('message', message);
  jest.mocked(currentAccessToken).mockResolvedValue('new');
  await jest.advanceTimersByTimeAsync(2000);
  expect(sockets).toHaveLength(1);
  sockets[0]?.sent[0]?.answer(null);
  await expect(sent).resolves.toBeUndefined();
  await settle();
  expect(sockets).toHaveLength(2);
});
