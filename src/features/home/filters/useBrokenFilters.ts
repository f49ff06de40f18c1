import { useEffect, useEffectEvent, useState } from 'react';
import { keyOf } from '@/http/reading';
import { useOpenedAt } from '@/http/useOpenedAt';
import { type Read, useRead } from '@/http/useRead';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import { useTeams } from '@/model/organisation/lists/useTeams';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import type { OfFilters } from '@/routes/home';
import { useFilterContext } from './FilterContext';

type Records = readonly { _id: string }[];
type Check = {
  ids: readonly string[];
  read: Pick<Read<Records>, 'data' | 'answeredAt' | 'refresh'>;
};

/** Whether a list that has come lacks something selected. */
function lacksOne({ ids, read: { data } }: Check): boolean {
  const known = data && new Set(data.map(({ _id }) => _id));
  return !!known && ids.some((id) => !known.has(id));
}

/** Raises the notice when something selected is no longer there. */
export function useBrokenFilters({ context }: OfFilters): void {
  const { state, dispatch } = useFilterContext();
  const openedAt = useOpenedAt();
  const checks: Check[] = [
    { ids: state.selectedTeamIds, read: useTeams() },
    { ids: state.selectedSkillIds, read: useSkills() },
    { ids: state.selectedLocationIds, read: useLocations() },
    { ids: state.selectedSubLocationIds, read: useSubLocations('all') },
    useStoredMembers(state.selectedMemberIds, context === 'schedule'),
  ];
  const lacking = checks.filter(lacksOne);
  const isBroken = lacking.some(({ read }) => read.answeredAt >= openedAt);

  const tell = useEffectEvent(() => {
    if (isBroken) dispatch({ type: 'SELECT', payload: { hasBrokenFilters: true } });
    // An answer from before may lack what is new.
    else for (const { read } of lacking) void read.refresh();
  });
  useEffect(() => tell(), [isBroken, lacking.length]);
}

/** Whoever is selected from now on was listed a moment ago; only those from before may have left. */
function useStoredMembers(selectedIds: readonly string[], enabled: boolean): Check {
  const [storedIds] = useState(selectedIds);
  const stored = new Set(storedIds);
  const read = useRead({
    queryKey: keyOf(memberEndpoints.getAll, storedIds),
    queryFn: () => findMembers(storedIds),
    enabled: enabled && storedIds.length > 0,
  });
  return { ids: selectedIds.filter((id) => stored.has(id)), read };
}

/** As many as the service answers with at once. */
const BATCH = 100;

async function findMembers(ids: readonly string[]): Promise<Records> {
  const batches = Array.from({ length: Math.ceil(ids.length / BATCH) }, (_, index) =>
    ids.slice(index * BATCH, (index + 1) * BATCH),
  );
  const found = await Promise.all(
    batches.map((forMemberIds) => memberService.getSimplified({ forMemberIds })),
  );
  return found.flat();
}
