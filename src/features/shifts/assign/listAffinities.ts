/*
 * Sorts affinities into three groups and flattens these into rows, each group led by its heading.
 */
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';

type Fit = 'fitsAll' | 'fitsAllWithFallbacks' | 'others';
/**
 * Tell the two kinds apart by whether `fit` is in the row.
 */
type AffinityRow<Affinity> = { key: string } & ({ fit: Fit } | { affinity: Affinity });

/**
 * The better fit wins if several flags are set, and both kinds of fallback share a group.
 */
function fitOf({ fitsAll, fitsAllWithFallbacks, fitsSystemFallbacks }: MemberAffinity): Fit {
  if (fitsAll) return 'fitsAll';
  return fitsAllWithFallbacks || fitsSystemFallbacks ? 'fitsAllWithFallbacks' : 'others';
}

/** The members under how well they fit, in the service's order; nothing about a fit that nobody has. */
export function listAffinities<Affinity extends MemberAffinity>(
  affinities: readonly Affinity[],
): AffinityRow<Affinity>[] {
  // The order written here is the order of the headings, since `Object.keys` returns such names as
  // they were inserted.
  const groups: Record<Fit, Affinity[]> = { fitsAll: [], fitsAllWithFallbacks: [], others: [] };
  for (const affinity of affinities) groups[fitOf(affinity)].push(affinity);
  return (Object.keys(groups) as Fit[]).flatMap((fit) =>
    groups[fit].length
      ? [{ key: fit, fit }, ...groups[fit].map((one) => ({ key: one.member._id, affinity: one }))]
      : [],
  );
}
