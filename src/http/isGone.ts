import { isNotFound } from './HttpError';

/** Whether something was deleted, found out by asking for it; `undefined` when it is still there. */
export async function isGone(asked: Promise<unknown>): Promise<true | undefined> {
  try {
    await asked;
  } catch (error) {
    if (isNotFound(error)) return true;
    throw error;
  }
}
