import { makeSearchable } from '@/model/collections/makeSearchable';
import type { Division, Team } from '@/model/organisation/Team';

type TeamSection = { division?: Division; data: Team[] };

type NameOf = (record: Team | Division) => string;

/**
 * The teams that hold the searched text, under their divisions; those without one come last. A company
 * without divisions has a single section.
 */
export function groupTeams(
  teams: readonly Team[],
  divisions: readonly Division[],
  searched: string,
  nameOf: NameOf,
): TeamSection[] {
  const found = teams.filter((team) => {
    const name = nameOf(team);
    return name && makeSearchable(name).includes(searched);
  });
  const sections = [...divisions, undefined].map((division) => ({
    division,
    data: found.filter(({ divisionId }) =>
      division ? divisionId === division._id : !divisionId || !divisions.length,
    ),
  }));
  return sections.filter(({ data }) => data.length > 0);
}

/**
 * Selects every team of the section that is listed. When one of them is selected already it clears the
 * division, with the teams that the search hides and those that are no longer there.
 */
export function toggleSection(
  { division, data }: TeamSection,
  ids: readonly string[],
  teams: readonly Team[],
): string[] {
  const listed = data.map(({ _id }) => _id);
  if (!listed.some((id) => ids.includes(id))) return [...ids, ...listed];
  const others = teams.filter(({ divisionId }) => (divisionId || undefined) !== division?._id);
  const kept = new Set(others.map(({ _id }) => _id));
  return ids.filter((id) => kept.has(id));
}
