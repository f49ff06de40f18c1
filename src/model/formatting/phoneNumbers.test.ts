import { loadPhoneNumbers, toInternationalNumber } from './phoneNumbers';

jest.mock('@/platform/deviceLocale', () => ({ deviceRegion: () => 'FR' }));

beforeAll(loadPhoneNumbers);

it.each([
  ['(514) 555-0188', '+15145550188'],
  ['06 12 34 56 78', '+33612345678'],
  ['+34 612 34 56 78', '+34612345678'],
  ['514 555-0188 ext. 12', '514 555-0188 ext. 12'],
  ['', ''],
])('"%s", typed in France, is sent as "%s"', (typed, expected) => {
  expect(toInternationalNumber(typed)).toBe(expected);
});
