/*
 * Runs useStoreReview under a made-up session and counts its calls to the store and to the
 * service. Each case sets what the session asks for and what the phone answers.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { accountService } from '@/model/account/accountService';
import { GetUserSessionResponse } from '@/model/account/GetUserSessionResponse';
import { SessionContext } from '@/model/account/SessionContext';
import { askForReview } from '@/platform/storeReview';
import { useStoreReview } from './useStoreReview';

jest.mock('@/model/account/accountService', () => ({ accountService: { reviewLater: jest.fn() } }));
jest.mock('@/platform/storeReview', () => ({ askForReview: jest.fn() }));

it.each([
  ['asked and reported', true, true, [1, 1]],
  ['asked and not reported on a phone that cannot show it', true, false, [1, 0]],
  ['not asked unless the service wants it', undefined, true, [0, 0]],
])('a review is %s', async (_case, askForStoreReview, canShow, expected) => {
  // Fake timers must be in place before the hook renders, since its effect starts the timeout at
  // once.
  jest.useFakeTimers();
  // The mocks are shared by the whole module, so counts from the previous case would add up here.
  jest.clearAllMocks();
  jest.mocked(askForReview).mockResolvedValue(canShow);
  const currentUserSessionData = Object.assign(new GetUserSessionResponse(), { askForStoreReview });
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionContext value={{ currentUserSessionData }}>{children}</SessionContext>
  );
  renderHook(() => useStoreReview(), { wrapper });
  // 500 is exactly the hook's delay; the async variant also lets the awaited promises run, so
  // reviewLater is counted.
  await act(() => jest.advanceTimersByTimeAsync(500));
  const calls = [askForReview, accountService.reviewLater].map((f) => jest.mocked(f).mock.calls);
  expect(calls.map(({ length }) => length)).toEqual(expected);
});
