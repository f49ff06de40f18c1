/** "@" and "#" each take a character, "#" as a capital; the rest stands as it is. */
export const postalCodeFormats: Readonly<Record<string, string>> = {
  CA: '#@# @#@',
  US: '@@@@@',
};

export function formatPostalCode(text: string, country = 'CA'): string {
  const mask = postalCodeFormats[country];
  if (!mask) return text;
  const characters = text.replace(' ', '').toUpperCase();
  let next = 0;
  return mask.replace(/[@#]/g, () => characters.charAt(next++));
}
