import { act, renderHook } from '@testing-library/react-native';
import { useAvailability } from './useAvailability';

jest.useFakeTimers();

it('asks after a pause, and drops the answer about an earlier value', async () => {
  const answers: Record<string, (isAvailable: boolean) => void> = {};
  const ask = (value: string) =>
    new Promise<boolean>((resolve) => {
      answers[value] = resolve;
    });
  const { result, rerender } = renderHook(
    ({ value }: { value: string }) => useAvailability(value, true, ask),
    { initialProps: { value: 'first' } },
  );
  act(() => jest.runAllTimers());
  rerender({ value: 'second' });
  await act(async () => answers.first?.(false));
  expect(result.current).toBeUndefined();

  act(() => jest.advanceTimersByTime(799));
  expect(answers.second).toBeUndefined();
  act(() => jest.advanceTimersByTime(1));
  await act(async () => answers.second?.(false));
  expect(result.current).toBe(false);
  rerender({ value: '' });
  expect(result.current).toBeUndefined();
});
