import { useSessionContext } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { formatEventTime } from '@/model/scheduling/event/eventHours';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { useTranslation } from '@/i18n/useTranslation';
import { useEditRight } from '../events/useEditRight';
import { getLockedByText, getLogInformation, getValidatedByText } from './eventHistory';
import { useEventTexts } from './useEventTexts';
import { usePrivacySettings } from './usePrivacySettings';

/**
 * All that is written about a shift, and which of its sections are shown. Cards in lists take
 * `useEventTexts`, which asks the service for nothing.
 */
export function useEventDisplayTexts(event?: ScheduleEventWithRelations) {
  const { language } = useTranslation().i18n;
  const { currentGroup, currentMember } = useSessionContext();
  const { formatDateAndTime, formatTime } = useLocalization();
  const textsOf = useEventTexts();
  const hasEditRight = useEditRight();
  const { privacySettings } = usePrivacySettings(event?.teamId, event?.locationId, event?.skillId);

  const canEdit = !!event && hasEditRight(event, true);
  const areInvitationsPublic = privacySettings?.hideInvitations?.value === false;
  return {
    defaultExpandedInvitations: !!event && event.memberId !== currentMember?._id,
    showApplicants:
      canEdit && !!event.marketRequest && !!(currentGroup?.qjr && currentGroup.qjrValidated),
    showInvitations: !!event?.shouldShowInvitations && (canEdit || areInvitationsPublic),

    getDisplayStatusText: (of: ScheduleEventWithRelations) => textsOf(of).status,
    getMarketStatusText: (of: ScheduleEventWithRelations) => textsOf(of).marketStatus,
    getLogInformation: (of: ScheduleEventWithRelations) => getLogInformation(of, formatDateAndTime),
    getValidatedByText: (of: ScheduleEventWithRelations) =>
      getValidatedByText(of, formatDateAndTime),
    getLockedByText,
    getRRuleText(of: ScheduleEventWithRelations) {
      const rule = of.getRecurrenceRule();
      return rule ? rRuleToText(rule, language) : undefined;
    },

    getFormattedStartsAt: (withWeekday = false) =>
      event && formatEventTime(event.startsAtDateTime, formatTime, withWeekday),
    getFormattedEndsAt: (withWeekday = false) =>
      event && formatEventTime(event.endsAtDateTime, formatTime, withWeekday),
    getFormattedHours: (withStartWeekday = false, withEndWeekday = false) =>
      event && textsOf(event).getHours(withStartWeekday, withEndWeekday),
    getFormattedDuration: () => event && textsOf(event).duration,
  };
}
