import type { QualificationWithRelations } from '@/model/organisation/qualifications/qualificationRelationsMapper';
import { sortByText } from '@/model/collections/sortByText';

type Names = QualificationWithRelations['names'];
type Item = { names: Names; category?: { _id: string; names: Names } };

/** The qualifications by category, both in the order of their names. */
export function groupQualifications<Qualification extends Item>(
  qualifications: readonly Qualification[],
  nameOf: (names: Names) => string,
  language: string,
) {
  const groups = new Map<string | undefined, { category: string; items: Qualification[] }>();
  for (const one of sortByText(qualifications, ({ names }) => nameOf(names), language)) {
    const { category } = one;
    const group = groups.get(category?._id) ?? {
      category: category ? nameOf(category.names) : '',
      items: [],
    };
    groups.set(category?._id, group);
    group.items.push(one);
  }
  return sortByText([...groups.values()], ({ category }) => category, language);
}
