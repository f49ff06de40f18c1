/** The form in which a search compares texts: without capitals, accents and surplus blanks. */
export const makeSearchable = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim()
    .replace(/\s+/g, ' ');
