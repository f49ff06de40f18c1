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
const parsePhoneNumber = (text: string, region: string): PhoneNumber | undefined =>
  library?.parsePhoneNumberFromString(text, region as CountryCode);

/** The same where it can be dialled. */
const findPhoneNumber = (text: string, region: string): PhoneNumber | undefined => {
  const number = parsePhoneNumber(text, region);
  return number?.isValid() ? number : undefined;
};

/** The international form, which has no place for an extension. */
function toInternational(text: string, region: string): string {
  const number = findPhoneNumber(text, region);
  return number && !number.ext ? number.number : text;
}

/**
 * Whether a number can be dialled in the device's country, or in Canada, where most companies are. The first
 * possible one asks for the numbering plans. Until they are there, whatever may be one passes: the service
 * decides.
 */
export function isPhoneNumber(text: string): boolean {
  // An address may begin with one.
  if (text.includes('@')) return false;
  if (library) return [deviceRegion(), 'CA'].some((region) => findPhoneNumber(text, region));
  const isPossible = /^[+(]?\d[\d\s().-]{5,}\d$/.test(text.trim());
  if (isPossible) loadPhoneNumbers().catch(() => undefined);
  return isPossible;
}

/**
 * The service takes a number without a country for a Canadian one: only one of the device's own country gets
 * that in front. Digits that make a number in both stay as they are: they may well be from Montréal.
 */
export async function toServiceNumber(text: string): Promise<string> {
  const region = deviceRegion();
  if (!text || text.includes('@') || region === 'CA') return text;
  await loadPhoneNumbers().catch(() => undefined);
  return findPhoneNumber(text, 'CA') ? text : toInternational(text, region);
}

/** What the service makes of a number that it is sent, and tells later. */
export async function toStoredNumber(text: string): Promise<string> {
  await loadPhoneNumbers().catch(() => undefined);
  return toInternational(text, 'CA');
}

/** Groups the digits of a number while it is typed, as people of the device's country write it. */
export function formatTypedPhoneNumber(text: string): string {
  if (library) return new library.AsYouType(deviceRegion() as CountryCode).input(text);
  loadPhoneNumbers().catch(() => undefined);
  return text;
}

/** The one country that a number can belong to, also when its "+" was left out. */
export function findPhoneNumberCountryCode(text: string, region: string): CountryCode | undefined {
  return [text, `+${text}`]
    .map((attempt) => parsePhoneNumber(attempt, region))
    .find((number) => number?.isPossible() && number.getPossibleCountries().length === 1)?.country;
}
