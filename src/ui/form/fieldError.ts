import { getAt } from './formPaths';

/**
 * Messages by field, nested like the values; a field that passes has none. What is no text marks a field
 * whose input shows by itself what is wrong.
 */
export type FormErrors = object;

/** What a form says about its fields. */
export interface FormFeedback {
  errors: FormErrors;
  touched: object;
  /** How many submits have ended with an error at a field. */
  refusals: number;
}

/** A record that was touched as a whole counts for every field in it. */
export const isTouched = (touched: object, path: string): boolean =>
  path
    .split('.')
    .some((_key, depth, keys) => getAt(touched, keys.slice(0, depth + 1).join('.')) === true);

/** The error of a field once its user has been there; `true` where it has no text. */
export function shownError({ errors, touched }: FormFeedback, path: string): string | boolean {
  const error = getAt(errors, path);
  return isTouched(touched, path) && (typeof error === 'string' ? error : Boolean(error));
}
