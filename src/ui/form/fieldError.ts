import { getAt } from './formPaths';

/** Message texts by field, nested like the values; a field that passes has none. */
export type FormErrors = object;

/** What a form says about its fields. */
export interface FormFeedback {
  errors: FormErrors;
  touched: object;
  /** How many submits were refused because of errors. */
  refusals: number;
}

export function errorAt(errors: FormErrors, path: string): string | undefined {
  const error = getAt(errors, path);
  return typeof error === 'string' && error ? error : undefined;
}

/** A record that was touched as a whole counts for every field in it. */
export const isTouched = (touched: object, path: string): boolean =>
  path
    .split('.')
    .some((_key, depth, keys) => getAt(touched, keys.slice(0, depth + 1).join('.')) === true);

/** The error of a field once its user has been there. */
export const shownError = ({ errors, touched }: FormFeedback, path: string) =>
  isTouched(touched, path) ? errorAt(errors, path) : undefined;
