import { mergeFields } from './mergeFields';

const shown = { from: 1, to: 2, reason: '' };
type Fields = typeof shown;

const merge = (record: Fields, own: Partial<Fields>, theirs: Partial<Fields>) =>
  mergeFields({
    wanted: { ...shown, ...own },
    shown: record,
    now: { ...shown, ...theirs },
    read: (fields) => fields,
    inseparable: ['from', 'to'],
  });

it.each([
  ['nobody else has changed anything', { reason: 'Hanami' }, {}, { reason: 'Hanami' }],
  [
    'others have changed something else',
    { reason: 'Hanami' },
    { from: 3, to: 4 },
    { from: 3, to: 4, reason: 'Hanami' },
  ],
  ['both have changed the same', { reason: 'Hanami' }, { reason: 'Rest' }, undefined],
  ['both have changed it alike', { reason: 'Hanami' }, { reason: 'Hanami' }, { reason: 'Hanami' }],
  ['an end would fall before another start', { to: 1.5 }, { from: 3, to: 4 }, undefined],
])('%s', (_what, own, theirs, expected) => {
  expect(merge({ ...shown }, own, theirs)).toEqual(expected && { ...shown, ...expected });
});

it('takes no earlier try of the same person for a change of somebody else', () => {
  const record = { ...shown };
  merge(record, { reason: 'Hanami' }, {});
  const theirs = { reason: 'Hanami', to: 3 };
  expect(merge(record, { reason: 'Rest' }, theirs)).toEqual({ ...shown, to: 3, reason: 'Rest' });
  expect(merge(record, {}, theirs)).toEqual({ ...shown, to: 3 });
});
