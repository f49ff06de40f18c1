import { isAxiosError } from 'axios';

export type ErrorBody = { message?: string; errorCode?: number; [field: string]: unknown };

/** How every failed call ends. Without a status no answer arrived. */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly status?: number;
  readonly errorCode?: number;
  readonly body?: ErrorBody;

  constructor(message: string, status?: number, body?: ErrorBody) {
    super(message);
    this.status = status;
    this.body = body;
    this.errorCode = body?.errorCode;
  }
}

/** Whether nobody knows what became of the call: it may have arrived. */
export const isWithoutAnswer = (error: unknown): boolean =>
  error instanceof HttpError && error.status === undefined;

/** Whoever asked for a file gets the error as bytes, too. */
function readBody(data: unknown): ErrorBody | undefined {
  if (!(data instanceof ArrayBuffer))
    return typeof data === 'object' && data ? (data as ErrorBody) : undefined;
  try {
    return JSON.parse(new TextDecoder().decode(data)) as ErrorBody;
  } catch {
    return undefined;
  }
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
