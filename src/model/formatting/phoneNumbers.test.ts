/*
 * Checks when `toServiceNumber` adds a country code, with the device's region mocked for each row.
 */
import { deviceRegion } from '@/platform/deviceLocale';
import { toServiceNumber } from './phoneNumbers';

jest.mock('@/platform/deviceLocale', () => ({ deviceRegion: jest.fn() }));

// Only the plain French number changes. A number valid in Canada, one with its own country code,
// an extension or an "@" leaves the text as typed.
it.each([
  ['(514) 555-0188', 'FR', '(514) 555-0188'],
  ['06 12 34 56 78', 'FR', '+33612345678'],
  ['+34 612 34 56 78', 'FR', '+34 612 34 56 78'],
  ['06 12 34 56 78 ext. 12', 'FR', '06 12 34 56 78 ext. 12'],
  ['0612345678@mail.example', 'FR', '0612345678@mail.example'],
  ['438 555 0188', 'MX', '438 555 0188'],
])('"%s", typed on a phone from %s, is sent as "%s"', async (typed, region, expected) => {
  jest.mocked(deviceRegion).mockReturnValue(region);
  expect(await toServiceNumber(typed)).toBe(expected);
});
