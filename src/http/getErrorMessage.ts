import { CancelledError } from '@tanstack/react-query';
import { UnusableId } from './endpoint';
import { HttpError, isWithoutAnswer } from './HttpError';
import { i18n } from '@/i18n/i18n';
import { Unreachable } from '@/platform/Unreachable';

/** What the libraries of phones throw: "DEVELOPER_ERROR: Follow the instructions at…". */
const isOfPhone = (error: unknown): boolean =>
  error instanceof Error && typeof (error as { code?: unknown }).code === 'string';

/** What a screen shows of a failure: the service's own words, where it has any. */
export function getErrorMessage(error: unknown): string {
  // Mostly said by a gateway, without words: no connection would take such a file.
  if (error instanceof HttpError && error.status === 413 && !error.message)
    return i18n.t('fileTooLargeError');
  // A question is cancelled when its company is left.
  const isUnanswered = isWithoutAnswer(error) || error instanceof CancelledError;
  if (isUnanswered || error instanceof Unreachable) return i18n.t('reachability.text');
  const message =
    typeof error === 'string' ? error : (error as { message?: unknown } | undefined)?.message;
  // Some speak to whoever wrote the link or built the app.
  const isForPeople = !(error instanceof UnusableId || isOfPhone(error));
  return isForPeople && typeof message === 'string' && message
    ? message
    : i18n.t('unexpectedError');
}
