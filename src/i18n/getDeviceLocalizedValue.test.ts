/*
 * Starts each language for real and checks which entry of a map is read: its own, else the first,
 * else an empty string.
 */
import { getDeviceLocalizedValue } from './getDeviceLocalizedValue';
import { startI18n } from './i18n';

/**
 * French stands first, so Spanish, which has no entry here, reads "Bonjour" and not the English
 * text.
 */
const texts = { fr: 'Bonjour', en: 'Hello' };

it.each([
  ['en', texts, 'Hello'],
  ['es', texts, 'Bonjour'],
  ['en', {}, ''],
])('in %s, %o reads "%s"', async (language, map, expected) => {
  await startI18n(language);
  expect(getDeviceLocalizedValue(map)).toBe(expected);
});
