import * as localization from 'expo-localization';
import { deviceRegion } from './deviceLocale';

it.each([
  ['US', 'US'],
  ['419', 'CA'],
  [null, 'CA'],
])('takes the region %s for the country %s', (regionCode, country) => {
  const [locale] = localization.getLocales();
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ ...locale, regionCode }]);
  expect(deviceRegion()).toBe(country);
});
