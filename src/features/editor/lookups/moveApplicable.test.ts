import { moveApplicable } from './moveApplicable';

it('keeps tasks that were chosen by hand, and replaces the others', () => {
  const [own, milk, bread] = [{ _id: 'own' }, { _id: 'milk' }, { _id: 'bread' }];
  expect(moveApplicable([own, milk], [milk], [bread])).toEqual([own, bread]);
  expect(moveApplicable([own, milk], [milk])).toEqual([own]);
  // The service has found it, too.
  const found = { _id: 'own' };
  expect(moveApplicable([own, milk], [milk], [found])[0]).toBe(found);
});
