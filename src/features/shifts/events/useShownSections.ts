import { useCurrentGroup } from '@/model/account/SessionContext';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useEditRight } from './useEditRight';
import { usePrivacySettings } from './usePrivacySettings';

/** Whether a shift tells who was invited to it, and who has applied on the job portal. */
export function useShownSections(event: ScheduleEvent) {
  const currentGroup = useCurrentGroup();
  const canEdit = useEditRight()(event, true);
  const { privacySettings } = usePrivacySettings(event.teamId, event.locationId, event.skillId);
  const areInvitationsPublic = privacySettings?.hideInvitations?.value === false;
  // What was offered for a swap has a section of its own.
  const type = (event.request ?? event.initialRequestInfo)?.type;
  const isSwap = type === EventRequestType.Swap;
  return {
    showApplicants:
      !isSwap &&
      canEdit &&
      !!event.marketRequest &&
      !!(currentGroup?.qjr && currentGroup.qjrValidated),
    showInvitations: !isSwap && event.shouldShowInvitations && (canEdit || areInvitationsPublic),
  };
}
