import { Linking } from 'react-native';

const SAFE = /^(https?|mailto|tel):/i;

/** Opens an address from a link, a text or an answer outside the app; any other scheme does nothing. */
export async function openOutside(address: string): Promise<void> {
  if (SAFE.test(address)) await openOwnAddress(address);
}

/** Opens an address of the app's own making or settings, such as a store's "market://…". */
export async function openOwnAddress(address: string): Promise<void> {
  // Asking the phone first whether it can would say no for every scheme that the build does not list.
  await Linking.openURL(address).catch(() => undefined);
}
