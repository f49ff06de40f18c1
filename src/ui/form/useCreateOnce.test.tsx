import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { useCreateOnce } from './useCreateOnce';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const refused = new HttpError('No', 400, { message: 'No' });
const lost = new HttpError('');

/** What comes of each press: it counts or not, with an answer or without. */
type Press = [text: string, counts: boolean, failure?: HttpError];

it.each<[string, presses: Press[], expected: string[]]>([
  [
    'what counted',
    [
      ['a', true, lost],
      ['a', true],
    ],
    ['a'],
  ],
  [
    'what did not',
    [
      ['a', false, lost],
      ['a', true],
    ],
    ['a'],
  ],
  [
    'what was changed since',
    [
      ['a', true, lost],
      ['b', true],
    ],
    ['b'],
  ],
  [
    'a change that was lost, too',
    [
      ['a', true, lost],
      ['b', true, lost],
      ['a', true],
    ],
    ['a'],
  ],
  [
    'a change that did not count',
    [
      ['a', true, lost],
      ['b', false, lost],
      ['c', true],
    ],
    ['c'],
  ],
  [
    'what was refused for another',
    [
      ['old', false, refused],
      ['b', false, lost],
      ['b', true],
    ],
    ['b'],
  ],
])('leaves one of %s', async (_, presses, expected) => {
  const items = [{ text: 'old' }];
  let [, counts, failure]: Press = ['', true];
  const answer = async (act: () => void) => {
    if (counts) act();
    if (failure) throw failure;
    return undefined;
  };
  const { result } = renderHook(
    () =>
      useCreateOnce<string, { text: string }>({
        create: (text) => answer(() => items.push({ text })),
        find: async (text) => items.find((item) => item.text === text),
        change: (item, text) => answer(() => Object.assign(item, { text })),
        invalidates: [],
        onDone: () => undefined,
      }),
    { wrapper },
  );
  for (const press of presses) {
    [, counts, failure] = press;
    await act(() => result.current.run(press[0]));
  }
  expect(items.map(({ text }) => text)).toEqual(['old', ...expected]);
});
