import { remember } from '@/model/remember';

/**
 * The form in which a search compares texts: without capitals, accents and surplus blanks. Each letter
 * that somebody types looks at the same thousands of names again.
 */
export const makeSearchable = remember((text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim()
    .replace(/\s+/g, ' '),
);
