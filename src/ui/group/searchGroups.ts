import type { Group } from '@/model/organisation/Group';
import { makeSearchable } from '@/model/organisation/makeSearchable';

/** The companies whose name holds the text, in the order of their names. */
export function searchGroups(groups: Group[], text: string, language: string): Group[] {
  const wanted = makeSearchable(text);
  const order = new Intl.Collator(language);
  return groups
    .filter((group) =>
      makeSearchable(group.getLocalizedName(language, group.preferredLocales ?? [])).includes(
        wanted,
      ),
    )
    .map((group) => ({ group, name: group.getLocalizedName(language, [language]) }))
    .sort((a, b) => order.compare(a.name, b.name))
    .map(({ group }) => group);
}
