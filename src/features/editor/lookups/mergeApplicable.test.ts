import { createMerge } from './mergeApplicable';

it('keeps tasks that were chosen by hand, and replaces the others', () => {
  const merge = createMerge();
  const stored = [{ _id: 'own' }, { _id: 'milk' }];
  expect(merge(stored, [{ _id: 'milk' }, { _id: 'bread' }], true)).toBe(stored);
  expect(merge(stored, [{ _id: 'bread' }], false)).toEqual([{ _id: 'own' }, { _id: 'bread' }]);
  // The service has found it, too.
  const found = { _id: 'own' };
  expect(merge(stored, [found], false)[0]).toBe(found);
});
