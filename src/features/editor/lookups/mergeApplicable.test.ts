import { deserialize } from '@/http/deserialize';
import { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { ApplicablePremium } from '@/model/scheduling/premium/Premium';
import { createMerge, createPremiumMerge, createPremiumOptions } from './mergeApplicable';

const held = (...ids: string[]) => ids.map((_id) => deserialize(EventPremium, { _id }));
/** "night*" is proposed. */
const offered = (...ids: string[]) =>
  ids.map((id) =>
    deserialize(ApplicablePremium, { _id: id.replace('*', ''), selected: id.endsWith('*') }),
  );
const idsOf = (records: { _id?: string }[]) => records.map(({ _id }) => _id).join(' ');

describe('premiums', () => {
  it('come as proposed, and then stay as the person left them', () => {
    const merge = createPremiumMerge();
    expect(idsOf(merge([], offered('night*', 'sunday'), false))).toBe('night');
    const withSunday = held('sunday');
    expect(idsOf(merge(withSunday, offered('night*', 'sunday', 'cold*'), false))).toBe(
      'sunday cold',
    );
    expect(idsOf(merge(held('sunday', 'cold'), offered('cold*'), false))).toBe('cold');
  });

  it('keep the amount that was corrected for the shift', () => {
    const corrected = deserialize(EventPremium, { _id: 'night', calculationAmount: 50 });
    const merged = createPremiumMerge()([corrected], offered('night*'), false);
    expect(merged).toEqual([corrected]);
  });

  it('of a stored shift stay, also those that nobody offers', () => {
    const own = [...held('night', 'old'), deserialize(EventPremium, { adHoc: true })];
    const merge = createPremiumMerge();
    expect(merge(own, offered('night', 'sunday*'), true)).toBe(own);
    expect(idsOf(merge(own, offered('sunday*'), false))).toBe('old ');
    const list = createPremiumOptions(own);
    expect(idsOf(list(offered('night', 'sunday')))).toBe('old  night sunday');
    // What was offered once goes with the former place.
    expect(idsOf(list(offered('sunday')))).toBe('old  sunday');
    // The first answer may already be about another time.
    expect(idsOf(createPremiumMerge()(own, offered('night', 'sunday*'), false))).toBe(
      'old  night sunday',
    );
  });
});

it('keeps tasks that were chosen by hand, and replaces the others', () => {
  const merge = createMerge<{ _id: string }>();
  const stored = held('own', 'milk') as { _id: string }[];
  expect(merge(stored, [{ _id: 'milk' }, { _id: 'bread' }], true)).toBe(stored);
  expect(idsOf(merge(stored, [{ _id: 'bread' }], false))).toBe('own bread');
  // The service has found it, too.
  const found = { _id: 'own' };
  expect(merge(stored, [found], false)[0]).toBe(found);
});
