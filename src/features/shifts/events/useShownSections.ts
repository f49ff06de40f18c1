import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { useEditRight } from './useEditRight';
import { usePrivacySettings } from './usePrivacySettings';

/** Whether a shift tells who was invited to it, and who has applied on the job portal. */
export function useShownSections(event: ScheduleEvent) {
  const { hasJobPortal } = useGroupSettings();
  const canEdit = useEditRight()(event, true);
  const { privacySettings } = usePrivacySettings(event.teamId, event.locationId, event.skillId);
  const areInvitationsPublic = privacySettings?.hideInvitations?.value === false;
  // What was offered for a swap has a section of its own.
  const type = (event.request ?? event.initialRequestInfo)?.type;
  const isSwap = type === EventRequestType.Swap;
  return {
    showApplicants: !isSwap && canEdit && !!event.marketRequest && hasJobPortal,
    showInvitations: !isSwap && event.shouldShowInvitations && (canEdit || areInvitationsPublic),
  };
}
