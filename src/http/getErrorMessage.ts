import { UnusableId } from './endpoint';
import { isWithoutAnswer } from './HttpError';
import { i18n } from '@/i18n/i18n';
import { Unreachable } from '@/platform/Unreachable';

const UNKNOWN = 'unknown error';

/** What a screen shows of a failure: the service's own words, where it has any. */
export function getErrorMessage(error: unknown): string {
  if (isWithoutAnswer(error) || error instanceof Unreachable) return i18n.t('reachability.text');
  // Its own message is for whoever wrote the link.
  if (error instanceof UnusableId) return i18n.t('unexpectedError');
  if (typeof error === 'string') return error || UNKNOWN;
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message ? message : UNKNOWN;
}
