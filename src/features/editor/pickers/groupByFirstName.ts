import { groupBy } from '@/model/organisation/collections';
import type { Member } from '@/model/organisation/Member';
import { sortByText } from '@/model/organisation/sortByText';

type Section<Person> = { header: string; data: Person[] };

/** The members under the first letter of their first names; those without one come first, under none. */
export function groupByFirstName<Person extends Pick<Member, 'fName'>>(
  members: readonly Person[],
  language: string,
): Section<Person>[] {
  const groups = groupBy(members, ({ fName }) => {
    const [letter = ''] = fName ?? '';
    return letter.toLocaleUpperCase(language);
  });
  const sections = [...groups].map(([header, data]) => ({ header, data }));
  return sortByText(sections, ({ header }) => header, language);
}
