/*
 * Runs each validator over values that it must accept and values that it must refuse, where
 * undefined as the result means accepted.
 */
import { loadPhoneNumbers } from '@/model/formatting/phoneNumbers';
import {
  marketHourlyWagesValidator,
  phoneNumberValidator,
  rruleHaveMustDurationValidator,
  usernameValidator,
} from './validators';

// Jest lifts this call above the imports, so the region is fixed before the validators load.
jest.mock('@/platform/deviceLocale', () => ({ deviceRegion: () => 'FR' }));

beforeAll(loadPhoneNumbers);

// With never as the parameter, validators of different value types fit into one table.
it.each<[string, (value: never) => unknown, unknown[], unknown[]]>([
  [
    'phoneNumberValidator',
    phoneNumberValidator,
    ['', undefined, '514 555-0123', '06 12 34 56 78', '+34 612 34 56 78'],
    ['123', '06 12 34 56 7', 'Ann'],
  ],
  [
    'usernameValidator',
    usernameValidator,
    ['', 'ann@mail.org', '5145550123'],
    ['ann', 'ann@mail', '5145', '5145550123@mail'],
  ],
  [
    'rruleHaveMustDurationValidator',
    rruleHaveMustDurationValidator,
    [undefined, { options: { count: 3 } }, { options: { until: new Date() } }],
    [{ options: { count: null, until: null } }],
  ],
  [
    'marketHourlyWagesValidator',
    marketHourlyWagesValidator,
    [
      [10, 20],
      [10, 10],
      [0, 5],
      [20, undefined],
    ],
    [undefined, [], [null, null], [20, 10]],
  ],
])('%s tells valid values from others', (_, validator, valid, invalid) => {
  // Whatever errors a validator returns count the same here; which key they carry is not checked.
  const isValid = (value: unknown) => validator(value as never) === undefined;
  // Comparing lists, not single answers, makes a failure print the very values that were judged
  // wrongly.
  expect(valid.filter((value) => !isValid(value))).toEqual([]);
  expect(invalid.filter(isValid)).toEqual([]);
});
