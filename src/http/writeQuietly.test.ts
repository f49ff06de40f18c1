import { HttpError } from './HttpError';
import { queryClient } from './queryClient';
import { writeQuietly } from './writeQuietly';

it.each([
  ['an answer', () => Promise.resolve(), 1],
  ['a lost answer', () => Promise.reject(new HttpError('')), 1],
  ['a refusal', () => Promise.reject(new HttpError('No', 403, { message: 'No' })), 0],
])('after %s, stale lists are asked for anew %d times', async (_, write, times) => {
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries').mockClear();
  await writeQuietly(write(), [['notifications']]);
  expect(invalidate).toHaveBeenCalledTimes(times);
});
