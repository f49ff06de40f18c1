import { groupBy } from '@/model/collections/collections';
import type { Member } from '@/model/organisation/Member';
import type { SelectableSection } from './SelectableSectionList';

export interface Initials {
  /** Whose first letters they are. */
  of?: 'fName' | 'lName';
  /** Letters in capitals hold those in small ones too. */
  inCapitals?: boolean;
}

/** People under the first letter of a name; those without one come first. */
export function groupByInitial(
  members: readonly Member[],
  language: string,
  { of: name = 'lName', inCapitals = false }: Initials = {},
): SelectableSection<Member>[] {
  const groups = groupBy(members, (member) => {
    const [initial = ''] = member[name] ?? '';
    return inCapitals ? initial.toLocaleUpperCase(language) : initial;
  });
  return [...groups]
    .sort(([a], [b]) => a.localeCompare(b, language))
    .map(([initial, data]) => ({ key: initial, title: initial, isPlain: true, data }));
}
