import type { CountryCode, PhoneNumber } from 'libphonenumber-js';
import type * as Library from 'libphonenumber-js/max';
import { deviceRegion } from '@/platform/deviceLocale';

type PhoneNumberLibrary = typeof Library;

let library: PhoneNumberLibrary | undefined;
const listeners = new Set<() => void>();

/** Loads the numbering plans of the world, which are too heavy for the first screen's bundle. */
export async function loadPhoneNumbers(): Promise<void> {
  if (library) return;
  library = await import('libphonenumber-js/max');
  for (const listener of listeners) listener();
}

export const loadedPhoneNumbers = (): PhoneNumberLibrary | undefined => library;

export function onPhoneNumbersLoaded(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The number in a text, read as dialled in `region` when it names no country itself. */
export const parsePhoneNumber = (text: string, region = deviceRegion()): PhoneNumber | undefined =>
  library?.parsePhoneNumberFromString(text, region as CountryCode);

/** Until the numbering plans are there, anything that may be a number passes: the service decides. */
export const isPhoneNumber = (text: string, region?: string): boolean =>
  library
    ? (parsePhoneNumber(text, region)?.isValid() ?? false)
    : /^[+(]?\d[\d\s().-]{5,}\d$/.test(text.trim());

/** The one country that a number can belong to, also when its "+" was left out. */
export function findPhoneNumberCountryCode(text: string, region: string): CountryCode | undefined {
  return [text, `+${text}`]
    .map((attempt) => parsePhoneNumber(attempt, region))
    .find((number) => number?.isPossible() && number.getPossibleCountries().length === 1)?.country;
}
