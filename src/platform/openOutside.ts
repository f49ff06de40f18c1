import { Linking } from 'react-native';

const SAFE = /^(https?|mailto|tel):/i;

/** Opens an address from a link, a text or an answer outside the app; any other scheme does nothing. */
export async function openOutside(address: string): Promise<void> {
  if (!SAFE.test(address)) return;
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch {
    // The phone has nothing that opens it.
  }
}
