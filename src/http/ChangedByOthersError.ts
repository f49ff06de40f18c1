import { i18n } from '@/i18n/i18n';
import { HttpError } from './HttpError';

/** Refuses what comes too late: since the person saw the record, others have changed the same of it. */
export class ChangedByOthersError extends HttpError {
  /** What others have made of it, also beside what both have changed: a form shows it. */
  readonly theirs: object;

  constructor(theirs: object = {}, message = i18n.t('changedMeanwhile')) {
    super(message, 409, { message });
    this.theirs = theirs;
  }
}
