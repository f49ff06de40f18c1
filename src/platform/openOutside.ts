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

/** Writes to an address that somebody has typed: nothing in it is read as more than the address. */
export const openMail = (address: string): Promise<void> =>
  openOutside(`mailto:${encodeURIComponent(address).replaceAll('%40', '@')}`);

const digitsOf = (number: string) => number.trim().replace(/(?!^\+)\D/g, '');

/** Calls a number that somebody has typed, and nothing else that a phone would do with other signs. */
export const openPhone = (number: string): Promise<void> => openOutside(`tel:${digitsOf(number)}`);

export const openTextMessage = (number: string): Promise<void> =>
  openOwnAddress(`sms:${digitsOf(number)}`);
