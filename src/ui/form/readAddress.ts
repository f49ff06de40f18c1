/** Signs without a width: phones put them around a number that is copied from their contacts. */
const UNSEEN = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;
const DASHES = /[\u2010-\u2015]/g;
/** Mail programs copy an address behind the name: "Ana Lee <ana@mail.org>". */
const BEHIND_NAME = /<([^<>\s]+@[^<>\s]+)>/;

/** The email address or phone number that somebody has typed or pasted. */
export function readAddress(text: string): string {
  const seen = text.replace(UNSEEN, '').replace(DASHES, '-');
  const address = BEHIND_NAME.exec(seen)?.[1] ?? seen;
  // Keyboards add a space after an address that they propose. Phone numbers are typed with spaces.
  return address.includes('@') ? address.trim() : address;
}
