import { makeSearchable } from '@/model/collections/makeSearchable';
import { useDebounce } from './useDebounce';

const PAUSE = 750;

/** The text of a search field as it was typed, once nobody types any more; nothing as soon as it is empty. */
export const useTypedSearch = (text: string): string => useDebounce(text, text ? PAUSE : 0);

/** The same for a search within what is loaded. */
export const useSearched = (text: string): string => makeSearchable(useTypedSearch(text));
