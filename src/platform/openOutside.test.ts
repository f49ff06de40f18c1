import { Linking } from 'react-native';
import { openMail, openPhone, openTextMessage } from './openOutside';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each([
  ['ana+jobs@ex.org', 'mailto:ana%2Bjobs@ex.org', openMail],
  ['a@ex.org?bcc=b@ex.org&body=Hi', 'mailto:a@ex.org%3Fbcc%3Db@ex.org%26body%3DHi', openMail],
  [' +1 (514) 555-0199', 'tel:+15145550199', openPhone],
  ['+1 (514) 555-0199;body=Hi', 'sms:+15145550199', openTextMessage],
  ['*21*5145550199#,+9', 'tel:2151455501999', openPhone],
])('opens "%s" as %s', async (typed, address, open) => {
  await open(typed);
  expect(openURL).toHaveBeenLastCalledWith(address);
});
