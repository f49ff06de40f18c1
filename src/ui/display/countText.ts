/** A count as small badges show it; 0 has none. */
export function countText(count: number): string | undefined {
  if (count <= 0) return undefined;
  return count > 99 ? '99+' : String(count);
}
