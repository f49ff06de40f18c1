import { Linking } from 'react-native';
import { openMail, openPhone } from './openOutside';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each([
  [openMail, 'ana+jobs@ex.org', 'mailto:ana%2Bjobs@ex.org'],
  [
    openMail,
    'ana@ex.org?bcc=all@ex.org&body=Hi',
    'mailto:ana@ex.org%3Fbcc%3Dall@ex.org%26body%3DHi',
  ],
  [openPhone, ' +1 (514) 555-0199', 'tel:+15145550199'],
  [openPhone, '*21*5145550199#,+9', 'tel:2151455501999'],
])('%p reads nothing but an address in "%s"', async (open, typed, address) => {
  await open(typed);
  expect(openURL).toHaveBeenLastCalledWith(address);
});
