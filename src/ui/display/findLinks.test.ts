import { findLinks } from './findLinks';

it.each([
  ['Voir https://ex.org/a%20b?c=1.', ['https://ex.org/a%20b?c=1']],
  ['(www.ex.org/plan) ou HTTP://EX.ORG', ['www.ex.org/plan', 'HTTP://EX.ORG']],
  ['Write to jo.roy+x@ex-a.co.uk, or not.', ['jo.roy+x@ex-a.co.uk']],
  ['514-555-0134 ou (514) 555-0134', ['514-555-0134', '(514) 555-0134']],
  ['Appelez le +33 6 12 34 56 78 !', ['+33 6 12 34 56 78']],
  ['06.12.34.56.78', ['06.12.34.56.78']],
  ['Le 2024-05-12 08:00, du 12-05-2024 au 14/05/2024', []],
  ['De 08:00 à 16:30, salle 204, code 12345678', []],
  ['Article A514-555-0134', []],
  ['', []],
])('finds the links of "%s"', (text, links) => {
  const runs = findLinks(text);
  expect(runs.filter(({ kind }) => kind).map((run) => run.text)).toEqual(links);
  expect(runs.map((run) => run.text).join('')).toBe(text);
});
