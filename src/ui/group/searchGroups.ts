import type { Group } from '@/model/organisation/Group';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { sortByText } from '@/model/collections/sortByText';

/** The companies whose name holds the text, in the order of their names. */
export function searchGroups(groups: Group[], text: string, language: string): Group[] {
  const wanted = makeSearchable(text);
  const found = groups.filter((group) =>
    makeSearchable(group.getLocalizedName(language)).includes(wanted),
  );
  return sortByText(found, (group) => group.getLocalizedName(language, [language]), language);
}
