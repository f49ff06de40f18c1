import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import type { CandidateRecruitmentStep } from '@/model/scheduling/candidate/Candidate';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { isSameValue } from '@/ui/form/isSameValue';

/** The company's steps from an application to a decision, in their order; none until they are known. */
export function useRecruitmentSteps() {
  const { getRecruitmentSteps } = useCandidatesApi();
  const read = useRead({ ...getRecruitmentSteps.query(), ...seldomChanges });
  const steps = read.data?.steps ?? [];
  return {
    steps,
    /** How the company shows a candidate's step; nothing when it has no such step any more. */
    findStep: (wanted: CandidateRecruitmentStep) =>
      steps.find(({ recruitmentStep }) => isSameValue(recruitmentStep, wanted)),
  };
}
