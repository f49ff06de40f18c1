import { groupBy } from '@/model/organisation/collections';
import type { Member } from '@/model/organisation/Member';
import type { SelectableSection } from './SelectableSectionList';

/** People under the first letter of their last names; those without one come first. */
export function groupByInitial(
  members: readonly Member[],
  language: string,
  inCapitals = false,
): SelectableSection<Member>[] {
  const groups = groupBy(members, ({ lName }) => {
    const [initial = ''] = lName ?? '';
    return inCapitals ? initial.toLocaleUpperCase(language) : initial;
  });
  return [...groups]
    .sort(([a], [b]) => a.localeCompare(b, language))
    .map(([initial, data]) => ({ key: initial, title: initial, isPlain: true, data }));
}
