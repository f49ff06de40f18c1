import { Linking } from 'react-native';
import { PARSE_PATTERNS } from './parsePatterns';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each([
  [
    'url',
    'https://ex.org/café crème?a=1&b=[2]',
    'https://ex.org/caf%C3%A9%20cr%C3%A8me?a=1&b=%5B2%5D',
  ],
  ['url', 'https://ex.org/a%20b/100%', 'https://ex.org/a%20b/100%25'],
  ['url', 'www.ex.org', 'https://www.ex.org'],
  ['phone', '+1 (514) 555-0199', 'tel:+1 (514) 555-0199'],
  ['email', 'ana@ex.org', 'mailto:ana@ex.org'],
])('opens the %s "%s"', async (kind, text, address) => {
  await PARSE_PATTERNS.find((rule) => rule.kind === kind)?.onPress(text);
  expect(openURL).toHaveBeenLastCalledWith(address);
});
