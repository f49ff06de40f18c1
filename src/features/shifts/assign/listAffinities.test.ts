/*
 * Gives the function members with different flags and compares the keys of its rows, joined into
 * one string.
 */
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { listAffinities } from './listAffinities';

/**
 * The cast stands in for all fields that the grouping does not read.
 */
const affinity = (_id: string, fit: Partial<MemberAffinity>) =>
  ({ member: { _id }, ...fit }) as MemberAffinity;

it('puts members under how well they fit, and leaves them in the order of the service', () => {
  const rows = listAffinities([
    affinity('liam', {}),
    affinity('sofia', { fitsAll: true, fitsAllWithFallbacks: true }),
    affinity('emma', { fitsSystemFallbacks: true }),
    affinity('ben', { fitsAll: true }),
  ]);
  expect(rows.map(({ key }) => key).join(' ')).toBe(
    'fitsAll sofia ben fitsAllWithFallbacks emma others liam',
  );
  // One heading and one member: the two empty groups add no row.
  expect(listAffinities([affinity('ben', {})])).toHaveLength(2);
});
