import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useNextSubstitutes } from '../events/useNextSubstitutes';
import { useShownSections } from '../events/useShownSections';
import { useEventCandidates } from './useEventCandidates';

/** What the section of a shift about its invitations shows. */
export function useInvitationsSection(event: ScheduleEvent) {
  const shown = useShownSections(event);
  const next = useNextSubstitutes(shown.showInvitations && event.request ? event._id : '');
  const candidates = useEventCandidates(event._id, shown.showApplicants);
  return {
    ...shown,
    next,
    candidates,
    isLoading: next.isLoading || candidates.read.isLoading,
  };
}
