import type { Member } from '@/model/organisation/Member';
import { groupByInitial } from './groupByInitial';

test.each([
  [
    'lName' as const,
    ['Émond', 'ek', 'élie', 'Ek', ''],
    [
      ['', ''],
      ['E', 'ek', 'Ek'],
      ['É', 'Émond', 'élie'],
    ],
  ],
  [
    'fName' as const,
    ['Zoé', 'Éric', 'emma', undefined, 'Fred'],
    [
      ['', undefined],
      ['E', 'emma'],
      ['É', 'Éric'],
      ['F', 'Fred'],
      ['Z', 'Zoé'],
    ],
  ],
])('heads small letters of %s with their capitals, and keeps accents apart', (of, names, lists) => {
  const members = names.map((name) => ({ [of]: name }) as Partial<Member> as Member);
  const sections = groupByInitial(members, 'fr', { of, inCapitals: true });
  expect(sections.map(({ title, data }) => [title, ...data.map((one) => one[of])])).toEqual(lists);
});
