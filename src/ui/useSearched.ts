import { makeSearchable } from '@/model/organisation/makeSearchable';
import { useDebounce } from './useDebounce';

const PAUSE = 750;

/** What a search field looks for: its text once nobody types any more, and nothing as soon as it is empty. */
export const useSearched = (text: string): string =>
  useDebounce(makeSearchable(text), text ? PAUSE : 0);
