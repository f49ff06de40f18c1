import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from './queryClient';
import { useChoices } from './useChoices';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => queryClient.clear());

type Person = { name: string; byMail: boolean };
const queryKey = ['person'];

it('keeps what else is saved of the record while a choice is on its way', async () => {
  queryClient.setQueryData<Person>(queryKey, { name: 'Anna', byMail: false });
  const load = async () => ({ name: 'Anna', byMail: false });
  const { result } = renderHook(() => useChoices<Person>(queryKey, load), { wrapper });
  let answer = () => {};
  const save = () => new Promise<void>((resolve) => (answer = resolve));
  await act(async () => {
    void result.current({ id: 'mail', change: (known) => ({ ...known, byMail: true }), save });
  });
  queryClient.setQueryData<Person>(queryKey, (known) => known && { ...known, name: 'Anne' });
  await act(async () => answer());
  expect(queryClient.getQueryData(queryKey)).toEqual({ name: 'Anne', byMail: true });
});

it('takes back nothing that others have chosen since', async () => {
  queryClient.setQueryData<Person>(queryKey, { name: 'Anna', byMail: true });
  const load = async () => ({ name: 'Anna', byMail: false });
  const { result } = renderHook(() => useChoices<Person>(queryKey, load), { wrapper });
  const save = jest.fn(async () => {});
  const change = (known: Person) => ({ ...known, name: 'Anne' });
  await act(() => result.current({ id: 'name', change, save }));
  expect(save).toHaveBeenCalledWith({ name: 'Anne', byMail: false });
});
