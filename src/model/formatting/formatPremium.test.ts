/*
 * Runs one amount through four kinds of premium, in English and French, with the texts of the
 * started catalogue.
 */
import { startI18n } from '@/i18n/i18n';
import { formatPremium } from './formatPremium';

it.each([
  ['en', '+$2.50', '+$2.50/h', '×2.5/h', '+2.5h'],
  ['fr', '+2,50 $', '+2,50 $/h', '×2,5/h', '+2,5h'],
])('writes in %s what a premium adds', async (language, ...expected) => {
  await startI18n(language);
  const types = ['AMOUNT', 'HOURLY_BONUS', 'HOURLY_MULTIPLIER', 'HOURS'] as const;
  const texts = types.map((type) =>
    formatPremium({ calculationType: type, calculationAmount: 2.5 }),
  );
  // French amounts hold no-break blanks, which would not equal the plain ones expected.
  expect(texts.map((text) => text.replace(/\s/g, ' '))).toEqual(expected);
});
