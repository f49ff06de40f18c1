import { dashboardKey } from '@/features/shifts/events/eventKeys';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import {
  CandidateDetailWithRelations,
  type GetCandidateResponse,
} from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import type { CandidateChanges } from '@/model/scheduling/candidate/endpoints';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';

/** The lists of candidates. */
export const candidatesKey = ['candidates'];
export const candidateKey = (candidateId: string) => ['candidate', candidateId];

/** One candidate's file. */
export function useCandidate(candidateId: string) {
  const { getById } = useCandidatesApi();
  const { data, ...read } = useRead({
    queryKey: candidateKey(candidateId),
    queryFn: () => getById(candidateId),
  });
  return { candidate: data?.candidate, read };
}

/** Changes one thing about a candidate; `shown` is what the file says of it until it comes anew. */
export function useUpdateCandidate(
  candidateId: string,
  onDone?: (changes: CandidateChanges) => void,
) {
  const { getById, updateCandidate } = useCandidatesApi();
  const queryKey = candidateKey(candidateId);
  return useWrite({
    write: (changes: CandidateChanges, _shown: Partial<CandidateDetailWithRelations>) =>
      updateCandidate(candidateId, changes),
    findAnswer: async (changes) => {
      const { isIgnored, recruitmentStep: step, skills } = (await getById(candidateId)).candidate;
      const now = { isIgnored, step, skillIds: skills?.flatMap((skill) => skill?._id ?? []) };
      return isSameValue({ ...now, ...changes }, now) || undefined;
    },
    // The dashboard counts the new ones.
    invalidates: [queryKey, candidatesKey, [dashboardKey]],
    onDone: (_answer, changes, shown) => {
      queryClient.setQueryData<GetCandidateResponse>(
        queryKey,
        (known) =>
          known && {
            candidate: Object.assign(new CandidateDetailWithRelations(), known.candidate, shown),
          },
      );
      onDone?.(changes);
    },
  });
}
