import { remember } from '@/model/remember';

/**
 * The form in which a search compares texts: without capitals, accents and surplus blanks, and without what
 * keyboards lack or people leave out of "Jean-Philippe", "O’Connor" and "Manœuvre". Each letter that somebody
 * types looks at the same thousands of names again.
 */
export const makeSearchable = remember((text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'‘’]/g, '')
    .toLowerCase()
    .replace(/œ/g, 'oe')
    .replace(/[\s\u2010\u2011-]+/g, ' ')
    .trim(),
);
