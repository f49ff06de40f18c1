import { useIsFocused } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from './queryClient';
import { useFocusedQuery } from './useFocusedQuery';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => false) }));

afterEach(() => queryClient.clear());

it('asks only while its screen is in front, and anew on each return', async () => {
  const queryFn = jest.fn(async () => 'answer');
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const { result, rerender } = renderHook(() => useFocusedQuery({ queryKey: ['rows'], queryFn }), {
    wrapper,
  });
  const setFocus = (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    rerender(undefined);
  };

  expect(queryFn).not.toHaveBeenCalled();
  setFocus(true);
  await waitFor(() => expect(result.current.data).toBe('answer'));
  setFocus(false);
  await act(() => queryClient.invalidateQueries());
  expect(queryFn).toHaveBeenCalledTimes(1);
  setFocus(true);
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2));
});
