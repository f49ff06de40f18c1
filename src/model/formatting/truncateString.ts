export const reverseString = (text: string): string => Array.from(text).reverse().join('');

export const truncateText = (text: string, length: number): string =>
  text.length <= length ? text : `${text.slice(0, length - 3)}...`;

/** The first words that fit, each with the blank before it. */
function firstWords(text: string, length: number): string {
  let end = 0;
  return text
    .split(/(?=[\s\u180e])/)
    .filter((word) => (end += word.length) <= length)
    .join('');
}

const lastWords = (text: string, length: number): string =>
  reverseString(firstWords(reverseString(text), length));

/** Leaves out what does not fit at one side or in the middle, by whole words unless told otherwise. */
export function truncateString(
  text: string,
  length: number,
  side: 'left' | 'middle' | 'right' = 'right',
  ellipsis = '...',
  wordBoundary = true,
): string {
  if (text.length <= length) return text;
  const first = (n: number) => (wordBoundary ? `${firstWords(text, n)} ` : text.slice(0, n));
  const last = (n: number) =>
    wordBoundary ? ` ${lastWords(text, n)}` : text.slice(text.length - n);
  if (side === 'left') return ellipsis + last(length);
  if (side === 'middle')
    return first(Math.ceil(length / 2)) + ellipsis + last(Math.floor(length / 2));
  return first(length) + ellipsis;
}
