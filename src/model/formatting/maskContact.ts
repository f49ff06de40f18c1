const LONG_DISTANCE_NUMBER = /^[+\\\d{},\-\s]*\(?(\d{3})\)?[-. ]?(\d{3})[-. ]?(\d{4})$/;

/** The ten digits of a North American number; any other text stays. */
export const normalizePhoneNumber = (text: string): string =>
  text.replace(LONG_DISTANCE_NUMBER, '$1$2$3');

/** Puts the digits into the mask's "#", as far as they reach. */
export function formatPhoneNumber(text: string, mask = '(###) ###-####'): string {
  const digits = normalizePhoneNumber(text);
  let next = 0;
  return mask.replace(/#/g, () => digits.charAt(next++) || '#');
}

/** "anna.lee@mail.org" -> "an******@mail.org" */
export function getObfuscatedEmail(email: string): string {
  const [name, domain] = email.split('@');
  if (!name || !domain) return email;
  const shown = Math.ceil(name.length * 0.25);
  return `${name.slice(0, shown).padEnd(name.length, '*')}@${domain}`;
}

export const getObfuscatedPhoneNumber = (phone: string): string => phone.slice(-3);
