import type { CheckboxStatus } from '../controls/Choice';

export const toggleId = (ids: readonly string[], id: string): string[] =>
  ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id];

/** How a box for all of them looks. */
export function statusOf(selected: number, all: number): CheckboxStatus {
  if (selected === 0) return 'unchecked';
  return selected === all ? 'checked' : 'indeterminate';
}
