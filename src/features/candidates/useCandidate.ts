import { keyOf } from '@/http/reading';
import { dashboardKeys } from '@/model/scheduling/dashboard/endpoints';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { withChanges } from '@/http/withChanges';
import type {
  CandidateDetail,
  CandidateDetailWithRelations,
  GetCandidateResponse,
} from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { type CandidateChanges, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import { useChange } from '@/ui/form/useChange';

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

/** Changes one thing about a candidate, who was `shown` so: `read` says what. */
export function useChangeCandidate<Change extends Changes>(
  shown: CandidateDetail,
  read: (candidate: CandidateDetail) => Change,
  onDone?: (change: Change) => void,
) {
  const { getById, updateCandidate } = useCandidatesApi();
  const queryKey = candidateKey(shown._id);
  return useChange<Change, CandidateDetail, Change>({
    seen: read(shown),
    load: async () => (await getById(shown._id)).candidate,
    read,
    async send(change) {
      await updateCandidate(shown._id, toBody(change));
      return change;
    },
    // The dashboard counts the new ones.
    invalidates: [queryKey, candidatesKey, ...dashboardKeys],
    onDone(saved, typed) {
      // The file says so before it comes anew.
      queryClient.setQueryData<GetCandidateResponse>(
        queryKey,
        (file) => file && { candidate: withChanges(file.candidate, saved ?? typed) },
      );
      onDone?.(typed);
    },
  });
}
