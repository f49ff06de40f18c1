import { HttpError } from './HttpError';

/**
 * For a write that goes on with what it is answered. Something in between may answer without it: then
 * nobody knows what became of the write, and the next press looks first.
 */
export async function answeredWith<T>(name: keyof T, answer: Promise<T>): Promise<T> {
  const record = (await answer) as T | undefined;
  if (record?.[name] === undefined) throw new HttpError('');
  return record;
}
