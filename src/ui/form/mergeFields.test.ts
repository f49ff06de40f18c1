import { mergeFields } from './mergeFields';

const shown = { from: 1, to: 2, reason: '' };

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
  expect(mergeFields({ ...shown, ...own }, shown, { ...shown, ...theirs }, ['from', 'to'])).toEqual(
    expected && { ...shown, ...expected },
  );
});
