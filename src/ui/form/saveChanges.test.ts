import { mergeValue, saveChanges } from './saveChanges';

const records = (...ids: string[]) => ids.map((_id) => ({ _id }));

it.each([
  ['what nobody else has changed', 'new', 'old', 'old', 'new'],
  ['what others have changed as well', 'new', 'old', 'theirs', 'theirs'],
  [
    'what others have added to and taken from a list',
    ['a', 'c'],
    ['a', 'b'],
    ['b', 'd'],
    ['d', 'c'],
  ],
  ['what both have added', ['a', 'c'], ['a'], ['a', 'c'], ['a', 'c']],
  ['the first of a list', ['a'], undefined, ['b'], ['b', 'a']],
  ['records', records('a', 'c'), records('a'), records('b', 'a'), records('b', 'a', 'c')],
])('%s', (_what, wanted, shown, now, expected) => {
  expect(mergeValue<unknown>(wanted, shown, now)).toEqual(expected);
});

it('sends only what is not so already', async () => {
  const send = jest.fn(() => Promise.resolve());
  const load = () => Promise.resolve({ step: 'hired', teamIds: ['a', 'b'], note: '' });
  const save = (step: string) =>
    saveChanges({ changes: { step }, shown: { step: 'new' }, load, send });
  expect(await save('rejected')).toMatchObject({ step: 'hired' });
  expect(await save('hired')).toMatchObject({ step: 'hired' });
  expect(send).not.toHaveBeenCalled();
  await saveChanges({ changes: { step: 'rejected' }, load, send });
  expect(send).toHaveBeenCalledWith({ step: 'rejected' });
});

it('takes what was sent without an answer for no change of others', async () => {
  let stored = { name: 'Ann', teamIds: ['a'] };
  const shown = { ...stored };
  const load = () => Promise.resolve(stored);
  const send = async (due: Partial<typeof stored>) => {
    stored = { ...stored, ...due };
    throw new Error('Nobody hears of it');
  };
  for (const changes of [
    { name: 'Anna' },
    { name: 'Anne' },
    { teamIds: ['a', 'b'] },
    { teamIds: ['a'] },
  ])
    await expect(saveChanges({ changes, shown, load, send })).rejects.toThrow();
  expect(stored).toEqual({ name: 'Anne', teamIds: ['a'] });
});
