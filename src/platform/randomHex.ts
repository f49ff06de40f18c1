import { getRandomBytes } from 'expo-crypto';

/** A secret that nobody can guess. */
export const randomHex = (byteCount: number): string =>
  Array.from(getRandomBytes(byteCount), (byte) => byte.toString(16).padStart(2, '0')).join('');
