import { keyOf } from '@/http/reading';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import type {
  CandidateDetail,
  CandidateDetailWithRelations,
  GetCandidateResponse,
} from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { type CandidateChanges, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import { useWrite } from '@/http/useWrite';
import { saveChanges } from '@/ui/form/saveChanges';

/** The lists of candidates. */
export const candidatesKey = keyOf(candidateEndpoints.get);
export const candidateKey = (candidateId: string) => keyOf(candidateEndpoints.getById, candidateId);

/** One candidate's file. */
export function useCandidate(candidateId: string) {
  const { getById } = useCandidatesApi();
  const { data, ...read } = useRead({
    queryKey: candidateKey(candidateId),
    queryFn: () => getById(candidateId),
  });
  return { candidate: data?.candidate, read };
}

type Changes = Partial<
  Pick<CandidateDetailWithRelations, 'isIgnored' | 'recruitmentStep' | 'skills'>
>;

const toBody = ({ recruitmentStep, skills, ...rest }: Changes): CandidateChanges => ({
  ...rest,
  ...(recruitmentStep && { step: recruitmentStep }),
  ...(skills && { skillIds: skills.flatMap((skill) => skill?._id ?? []) }),
});

/** Changes one thing about a candidate, as the person has `shown` before them. */
export function useUpdateCandidate(
  candidateId: string,
  onDone?: (saved: CandidateDetail, changes: Changes) => void,
) {
  const { getById, updateCandidate } = useCandidatesApi();
  const queryKey = candidateKey(candidateId);
  return useWrite({
    write: (changes: Changes, shown: CandidateDetail) =>
      saveChanges({
        changes,
        shown,
        load: async () => (await getById(candidateId)).candidate,
        send: (due) => updateCandidate(candidateId, toBody(due)),
      }),
    // The dashboard counts the new ones.
    invalidates: [queryKey, candidatesKey, ...dashboardKeys],
    onDone(candidate, changes) {
      // The file says so before it comes anew.
      queryClient.setQueryData<GetCandidateResponse>(queryKey, { candidate });
      onDone?.(candidate, changes);
    },
  });
}
