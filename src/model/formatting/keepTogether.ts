/** A code or a date that no line breaks in two. */
export const keepTogether = (text: string): string =>
  text.replaceAll(' ', '\u00A0').replaceAll('-', '-\u2060');
