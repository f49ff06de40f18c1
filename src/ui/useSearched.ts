import { makeSearchable } from '@/model/collections/makeSearchable';
import { useDebounce } from './useDebounce';

const PAUSE = 750;

/**
 * The text of a search field as it was typed, but for the blank that keyboards put behind a word, once nobody
 * types any more; nothing as soon as it is empty.
 */
export function useTypedSearch(text: string): string {
  const typed = text.trim();
  return useDebounce(typed, typed ? PAUSE : 0);
}

/** The same for a search within what is loaded. */
export const useSearched = (text: string): string => makeSearchable(useTypedSearch(text));
