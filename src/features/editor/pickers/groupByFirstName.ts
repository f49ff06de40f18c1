import type { Member } from '@/model/organisation/Member';
import { sortByText } from '@/model/organisation/sortByText';

type Section<Person> = { header: string; data: Person[] };

/** The members under the first letter of their first names; those without one come first, under none. */
export function groupByFirstName<Person extends Pick<Member, 'fName'>>(
  members: readonly Person[],
  language: string,
): Section<Person>[] {
  const sections = new Map<string, Section<Person>>();
  for (const member of members) {
    const [letter = ''] = member.fName ?? '';
    const header = letter.toLocaleUpperCase(language);
    const section = sections.get(header) ?? { header, data: [] };
    sections.set(header, section);
    section.data.push(member);
  }
  return sortByText([...sections.values()], ({ header }) => header, language);
}
