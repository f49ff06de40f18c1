import { deviceRegion } from '@/platform/deviceLocale';
import { loadPhoneNumbers, toInternationalNumber } from './phoneNumbers';

jest.mock('@/platform/deviceLocale', () => ({ deviceRegion: jest.fn() }));

beforeAll(loadPhoneNumbers);

it.each([
  ['(514) 555-0188', 'FR', '+15145550188'],
  ['06 12 34 56 78', 'FR', '+33612345678'],
  ['+34 612 34 56 78', 'FR', '+34612345678'],
  ['514 555-0188 ext. 12', 'FR', '514 555-0188 ext. 12'],
  ['', 'FR', ''],
  ['438 555-0188', 'CA', '+14385550188'],
  ['438 555 0188', 'MX', '438 555 0188'],
])('"%s", typed on a phone from %s, is sent as "%s"', (typed, region, expected) => {
  jest.mocked(deviceRegion).mockReturnValue(region);
  expect(toInternationalNumber(typed)).toBe(expected);
});
