import { HttpError } from './HttpError';

/** Ends a write before anything is sent: the person is asked first, and may then press again. */
export class QuestionError extends HttpError {
  readonly ask: () => void;

  constructor(ask: () => void) {
    super('', 409, {});
    this.ask = ask;
  }
}
