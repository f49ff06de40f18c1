import type { Member } from '@/model/organisation/Member';
import type { SelectableSection } from './SelectableSectionList';

/** People under the first letter of their last names; those without one come first. */
export function groupByInitial(
  members: readonly Member[],
  language: string,
): SelectableSection<Member>[] {
  const groups = new Map<string, Member[]>();
  for (const member of members) {
    const [initial = ''] = member.lName ?? '';
    const group = groups.get(initial);
    if (group) group.push(member);
    else groups.set(initial, [member]);
  }
  return [...groups]
    .sort(([a], [b]) => a.localeCompare(b, language))
    .map(([initial, data]) => ({ key: initial, title: initial, isPlain: true, data }));
}
