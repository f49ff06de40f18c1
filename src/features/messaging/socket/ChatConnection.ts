import { io, type Socket } from 'socket.io-client';
import { HttpError } from '@/http/HttpError';
import { currentLanguage } from '@/http/locale';
import { currentAccessToken } from '@/http/tokenStore';
import type { ChatClientEvents, ChatServerEvents } from '@/model/scheduling/chat/socketEvents';

type ChatSocket = Socket<ChatServerEvents, ChatClientEvents>;
type Answered = 'message' | 'seen' | 'typing';
type Sent<E extends Answered> = Parameters<ChatClientEvents[E]>[0];

export type ConnectionState = { connected: boolean; socket?: ChatSocket };

/** In milliseconds. */
const TOKEN_CHECK = 30_000;
/** A message waits for little else: the others are worth nothing later. */
const ANSWER_LIMITS = { message: 15_000, seen: 3000, typing: 3000 };
const PAUSE = 5000;

type Options = {
  url: string;
  onChange: (state: ConnectionState) => void;
  /** Any request that needs the token: it is renewed on the way if it is too old. */
  tryToken: () => Promise<unknown>;
};

/** Owns the chat's one connection: builds it anew for each token, and sends over whichever stands. */
export class ChatConnection {
  private socket?: ChatSocket;
  private token?: string;
  private readonly timer = setInterval(() => void this.readToken(), TOKEN_CHECK);
  private retry?: ReturnType<typeof setTimeout>;
  /** When the last of what is sent will have its answer. */
  private turn: Promise<unknown> = Promise.resolve();
  private readonly waiting = new Set<() => void>();
  private isClosed = false;

  constructor(private readonly options: Options) {
    void this.readToken();
  }

  close(): void {
    this.isClosed = true;
    clearInterval(this.timer);
    this.leaveSocket();
  }

  /**
   * Resolves once the service has it. A refusal names no event: with one at a time, it can only mean
   * this one.
   */
  send<E extends Answered>(event: E, content: Sent<E>): Promise<void> {
    const until = Date.now() + ANSWER_LIMITS[event];
    const sent = this.turn.then(() => this.sendNow(event, content, until));
    this.turn = sent.catch(() => undefined);
    return sent;
  }

  private async sendNow<E extends Answered>(event: E, content: Sent<E>, until: number) {
    const socket = await this.untilConnected(until);
    await new Promise<void>((resolve, reject) => {
      const refuse = (reason: unknown) => reject(readRefusal(reason));
      socket.once('exception', refuse);
      const end = (failure: Error | null) => {
        socket.off('exception', refuse);
        if (failure) reject(new HttpError(''));
        else resolve();
      };
      // The library knows no types for an event that is one of several.
      const timed = socket.timeout(until - Date.now()) as unknown as {
        emit: (event: string, content: unknown, done: typeof end) => void;
      };
      timed.emit(event, content, end);
    });
  }

  private async untilConnected(until: number): Promise<ChatSocket> {
    await new Promise<void>((resolve) => {
      if (this.socket?.connected) return resolve();
      const go = () => {
        clearTimeout(timer);
        this.waiting.delete(go);
        resolve();
      };
      const timer = setTimeout(go, until - Date.now());
      this.waiting.add(go);
    });
    if (!this.socket?.connected || Date.now() >= until) throw new HttpError('');
    return this.socket;
  }

  private async readToken(): Promise<void> {
    // What is being sent over the old connection could not have its answer over the next one.
    if (this.socket?.connected) await this.turn;
    const token = await currentAccessToken().catch(() => undefined);
    // Nobody would ever close one that is opened after the end.
    if (token && token !== this.token && !this.isClosed) this.open(token);
  }

  private open(token: string): void {
    this.leaveSocket();
    this.token = token;
    const socket: ChatSocket = io(`${this.options.url}/chat`, {
      transports: ['websocket'],
      forceNew: true,
      // Phones name no language by themselves, and the service says in it why it refuses a message.
      extraHeaders: { Authorization: `Bearer ${token}`, 'Accept-Language': currentLanguage },
      // Browsers send no header of ours with it.
      auth: { token },
    });
    this.socket = socket;
    const tell = (connected: boolean) => this.options.onChange({ connected, socket });
    let isTokenGood = false;

    const checkToken = async () => {
      if (!isTokenGood) {
        isTokenGood = await this.options.tryToken().then(
          () => true,
          () => false,
        );
        await this.readToken();
      }
      // After a refusal the library does not try again by itself.
      if (this.socket !== socket || socket.active) return;
      clearTimeout(this.retry);
      this.retry = setTimeout(() => socket.connect(), PAUSE);
    };
    socket.on('connect', () => {
      isTokenGood = false;
      tell(true);
      for (const go of this.waiting) go();
    });
    socket.on('connect_error', () => void checkToken());
    socket.on('disconnect', (reason) => {
      tell(false);
      if (reason === 'io server disconnect') void checkToken();
    });
    tell(false);
  }

  private leaveSocket(): void {
    clearTimeout(this.retry);
    this.socket?.off('connect').off('disconnect').off('connect_error').close();
    this.socket = undefined;
  }
}

/** What the service says about it, in one of the places where it may stand. */
function readRefusal(reason: unknown): HttpError {
  const { response, message } = (reason ?? {}) as {
    response?: { data?: { message?: unknown } };
    message?: unknown;
  };
  const text = [response?.data?.message, message, reason].find((one) => typeof one === 'string');
  return new HttpError(text ?? '', undefined, { message: text });
}
