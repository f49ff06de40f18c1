import type { ComponentProps } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { Dialog } from '@/ui/overlay/Dialog';
import type { ActionCode } from './ActionCode';

type Look = Pick<
  ComponentProps<typeof Dialog>,
  'iconName' | 'iconVariant' | 'customIconStyle' | 'badgeIcon' | 'badgeVariant' | 'skipModal'
>;
type Question = keyof typeof import('@/i18n/locales/en/event.json').detail.actionConfirmation;
type Confirmation = [look: Look, question?: Question];

const accept: Look = { iconName: 'material/check', iconVariant: 'success' };
const answer: Look = { ...accept, customIconStyle: { marginLeft: 4 } };
const refuse: Look = { iconName: 'material/close', iconVariant: 'error' };
const publish: Look = {
  iconName: 'custom/tandro',
  iconVariant: 'recruitment',
  badgeIcon: 'custom/export-arrow',
};
const unpublish: Look = { ...publish, iconVariant: 'neutral', badgeVariant: 'reversed' };

const confirmations: Partial<Record<ActionCode, Confirmation>> = {
  ACCEPT_SWAP: [accept, 'swapShift'],
  ANSWER_NO: [refuse],
  ANSWER_YES: [answer],
  ANSWER_YES_AS_MANAGER: [answer, 'takeShift'],
  APPROVE_EVENT: [answer, 'approve'],
  APPROVE_REQUEST: [answer, 'approve'],
  ASSIGN_V2: [accept, 'forceAccept'],
  CANCEL_EVENT: [refuse, 'cancelEvent'],
  CANCEL_INVITATION: [refuse, 'cancelInvitation'],
  CANCEL_SWAP_REQUEST: [refuse, 'cancelSwapText'],
  CONFIRM_EVENT: [answer, 'confirmStandBy'],
  CREATE_INVITATIONS: [accept, 'forceAccept'],
  DELETE_EVENT: [refuse, 'deleteEvent'],
  DENY_EVENT: [refuse, 'decline'],
  DENY_REQUEST: [refuse, 'decline'],
  DISMISS_REQUEST: [refuse],
  EDIT_EVENT: [accept, 'forceAccept'],
  INVITE_NEXT: [accept, 'inviteNext'],
  PUBLISH_INTERNALLY_EXTERNALLY: [accept, 'publishInternallyAndToMarketplace'],
  PUBLISH_TO_MARKET: [publish, 'publishToMarketplace'],
  REASSIGN: [accept, 'forceAccept'],
  RESEND_INVITATION: [accept, 'resendInvitation'],
  RESTORE_EVENT: [refuse],
  SET_DRAFT: [accept, 'forceAccept'],
  SET_OPEN: [accept, 'forceAccept'],
  UNPUBLISH_FROM_MARKET: [unpublish, 'unpublishFromMarketplace'],
};

/** Where it also depends on the shift. */
const confirmationsOf: Partial<
  Record<ActionCode, (event: ScheduleEvent, memberId: string) => Confirmation>
> = {
  CANCEL_REPLACEMENT_REQUEST: (event, memberId) => [
    refuse,
    event.getIsAssignedToMember(memberId)
      ? 'cancelReplacementTextEmployee'
      : 'cancelReplacementText',
  ],
  CLOCKING_VALIDATION: ({ isClockingEnabled, clocking, startsAt }) => [
    { ...accept, skipModal: false },
    isClockingEnabled && clocking?.getIsAbsent(startsAt) ? 'validateAbsence' : 'validateTimesheet',
  ],
  PUBLISH_EVENT: ({ hasDraftInternalPublishRequest, hasInactiveMarketRequest }) => {
    if (!hasInactiveMarketRequest) return [accept, 'publish'];
    const isForBoth = hasDraftInternalPublishRequest;
    return [publish, isForBoth ? 'publishInternallyAndToMarketplace' : 'publishToMarketplace'];
  },
};

/** How a dialog looks that asks about an action on a shift, and what it asks. */
export function useEventActionOptions(event: ScheduleEvent, actionCode: ActionCode) {
  const { t } = useTranslation();
  const memberId = useCurrentMember()?._id ?? '';
  const [look, question] = confirmationsOf[actionCode]?.(event, memberId) ??
    confirmations[actionCode] ?? [accept];
  const key: TextKey | undefined = question && `event:detail.actionConfirmation.${question}`;
  return { look, description: key && t(key) };
}
