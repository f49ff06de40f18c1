import { type AxiosResponse, isAxiosError } from 'axios';

export type ErrorBody = { message?: string; errorCode?: number; [field: string]: unknown };

/** How every failed call ends. Without a status no answer arrived. */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly status?: number;
  readonly errorCode?: number;
  /** What the service said; absent when it was not the service that answered. */
  readonly body?: ErrorBody;

  constructor(message: string, status?: number, body?: ErrorBody) {
    super(message);
    this.status = status;
    this.body = body;
    this.errorCode = body?.errorCode;
  }
}

/** Ends what was asked before a logout. Nobody is left to be told. */
export class LoggedOutError extends HttpError {
  constructor() {
    super('');
  }
}

/** Whether nobody knows what became of the call: it may have arrived. */
export const isWithoutAnswer = (error: unknown): boolean =>
  error instanceof HttpError && !error.body;

/** What the service itself has answered with: a gateway's 404 says nothing of what was asked about. */
export const statusOf = (error: unknown): number | undefined =>
  error instanceof HttpError && error.body ? error.status : undefined;

/** Whether the service knows nothing of what was asked about, or no longer. */
export const isNotFound = (error: unknown): boolean => statusOf(error) === 404;

/** Too slow, or too many at once: the same call may succeed a little later. */
const PASSING = new Set([408, 425, 429]);

/** Whether the service has said no, and would say so again. */
export function isRefusal(error: unknown): boolean {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && !PASSING.has(status);
}

/** No service answers so, but a hotel's network that wants its terms accepted, or a gateway. */
const isPage = (data: unknown): boolean => typeof data === 'string' && /^\s*</.test(data);

/** The service answers a failure with a record. Words alone come from something in between. */
function readBody(data: unknown): ErrorBody | undefined {
  // Whoever asked for a file gets the error as bytes, too.
  if (data instanceof ArrayBuffer) return readBody(parse(new TextDecoder().decode(data)));
  if (!data) return {};
  return typeof data === 'object' ? (data as ErrorBody) : undefined;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** The body of a successful answer. */
export function bodyOf<T>({ data }: AxiosResponse<T>): T {
  if (isPage(data)) throw new HttpError('');
  return data;
}

/**
 * Leaves the transport's own error behind: it holds the bearer and everything that was sent.
 * `withoutAnswer` is the message when the service said nothing.
 */
export function toHttpError(failure: unknown, withoutAnswer?: string): HttpError {
  if (failure instanceof HttpError) return failure;
  const response = isAxiosError(failure) ? failure.response : undefined;
  if (response) {
    const body = readBody(response.data);
    return new HttpError(body?.message ?? '', response.status, body);
  }
  const message = failure instanceof Error ? failure.message : String(failure);
  return new HttpError(withoutAnswer ?? message);
}
