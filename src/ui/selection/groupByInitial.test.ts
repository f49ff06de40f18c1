import type { Member } from '@/model/organisation/Member';
import { groupByInitial } from './groupByInitial';

test('heads small letters with their capitals, and keeps accents apart', () => {
  const members = ['Émond', 'ek', 'élie', 'Ek', ''].map((lName) => ({ lName }) as Member);
  const sections = groupByInitial(members, 'fr', true);
  expect(sections.map(({ title, data }) => [title, ...data.map(({ lName }) => lName)])).toEqual([
    ['', ''],
    ['E', 'ek', 'Ek'],
    ['É', 'Émond', 'élie'],
  ]);
});
