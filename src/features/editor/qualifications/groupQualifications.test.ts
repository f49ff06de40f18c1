import { groupQualifications } from './groupQualifications';

const safety = { _id: 's', names: { fr: 'Sécurité' } };
const permits = { _id: 'p', names: { fr: 'Permis' } };

it('lists categories and what they hold by name', () => {
  const qualifications = [
    { names: { fr: 'Premiers soins' }, category: safety },
    { names: { fr: 'Conduite' }, category: permits },
    { names: { fr: 'Échafaudages' }, category: safety },
    { names: { fr: 'Bilingue' } },
  ];
  const groups = groupQualifications(qualifications, (names) => names?.fr ?? '', 'fr');
  expect(
    groups.map(({ category, items }) => [category, ...items.map(({ names }) => names.fr)]),
  ).toEqual([
    ['', 'Bilingue'],
    ['Permis', 'Conduite'],
    ['Sécurité', 'Échafaudages', 'Premiers soins'],
  ]);
});
