import { useSessionContext } from '@/model/account/SessionContext';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useEditRight } from './useEditRight';
import { usePrivacySettings } from './usePrivacySettings';

/** Whether a shift tells who was invited to it, and who has applied on the job portal. */
export function useShownSections(event: ScheduleEvent) {
  const { currentGroup, currentMember } = useSessionContext();
  const canEdit = useEditRight()(event, true);
  const { privacySettings } = usePrivacySettings(event.teamId, event.locationId, event.skillId);
  const areInvitationsPublic = privacySettings?.hideInvitations?.value === false;
  return {
    defaultExpandedInvitations: event.memberId !== currentMember?._id,
    showApplicants:
      canEdit && !!event.marketRequest && !!(currentGroup?.qjr && currentGroup.qjrValidated),
    showInvitations: event.shouldShowInvitations && (canEdit || areInvitationsPublic),
  };
}
