import { groupByFirstName } from './groupByFirstName';

it('lists people under the letters of their language', () => {
  const members = ['Zoé', 'Éric', 'emma', '', 'Étienne', 'Fred', undefined].map((fName) => ({
    fName: fName as string,
  }));
  const sections = groupByFirstName(members, 'fr');
  expect(sections.map(({ header, data }) => [header, ...data.map(({ fName }) => fName)])).toEqual([
    ['', '', undefined],
    ['E', 'emma'],
    ['É', 'Éric', 'Étienne'],
    ['F', 'Fred'],
    ['Z', 'Zoé'],
  ]);
});
