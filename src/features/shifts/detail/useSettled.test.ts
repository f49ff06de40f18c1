import { act, renderHook } from '@testing-library/react-native';
import { useSettled } from './useSettled';

type State = { known: boolean; loading: boolean };

const start = (isKnown: boolean, isLoading: boolean) =>
  renderHook(({ known, loading }: State) => useSettled(known, loading), {
    initialProps: { known: isKnown, loading: isLoading },
  });

it('waits until all has come, and stays so when it is asked anew', () => {
  const { result, rerender } = start(false, false);
  expect(result.current).toBe(false);
  rerender({ known: true, loading: true });
  expect(result.current).toBe(false);
  rerender({ known: true, loading: false });
  expect(result.current).toBe(true);
  rerender({ known: true, loading: true });
  expect(result.current).toBe(true);
});

it('waits for the shift, but not for ever for what goes with it', () => {
  jest.useFakeTimers();
  const { result, rerender } = start(false, true);
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(false);
  rerender({ known: true, loading: true });
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current).toBe(true);
});
