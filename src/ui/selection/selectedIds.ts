import type { CheckboxStatus } from '../controls/Choice';

type Items = readonly { _id: string }[];

export const toggleId = <Id>(ids: readonly Id[], id: Id): Id[] =>
  ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id];

/** How a box for all of them looks. */
export function statusOf(selected: number, all: number): CheckboxStatus {
  if (selected === 0) return 'unchecked';
  return selected === all ? 'checked' : 'indeterminate';
}

export function statusOfItems(items: Items, ids: readonly string[]): CheckboxStatus {
  const selected = new Set(ids);
  return statusOf(items.filter(({ _id }) => selected.has(_id)).length, items.length);
}

/** Selects all of them, or none when one is selected already. */
export function toggleItems(items: Items, ids: readonly string[]): string[] {
  const listed = new Set(items.map(({ _id }) => _id));
  const others = ids.filter((id) => !listed.has(id));
  return others.length < ids.length ? others : [...ids, ...listed];
}
