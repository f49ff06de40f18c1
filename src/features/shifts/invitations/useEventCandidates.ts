import { useRead } from '@/http/useRead';
import { applicationsWithCandidateMapper } from '@/model/scheduling/candidate/applicationsWithCandidateMapper';
import { useEventsCandidatesApi } from '@/model/scheduling/candidate/ApplicationsApi';

/** Who has applied for a shift on the job portal. */
export function useEventCandidates(eventId: string, enabled: boolean) {
  const { get } = useEventsCandidatesApi(eventId);
  const read = useRead({
    ...get.query(),
    retry: false,
    enabled: enabled && !!eventId,
  });
  return {
    candidates:
      read.data &&
      applicationsWithCandidateMapper.mapApplicationWithCandidateWithRelations(
        read.data.applications,
        read.data.included?.skills,
      ),
    read,
  };
}
