import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsPlanner } from '@/model/account/SessionContext';
import { Member } from '@/model/organisation/Member';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { EventDetailModalRoute } from '@/routes/shifts';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { ScheduleEventCustomActionCode } from '../commands/ActionCode';
import { openInShift } from '../commands/openInShift';
import type { RunAction } from '../commands/useRunAction';
import type { AnswersListEntry } from './findInvitations';

const { ANSWER_NO, ANSWER_YES, CREATE_INVITATIONS } = EventActionCode;
const { CANCEL_INVITATION, RESEND_INVITATION } = ScheduleEventCustomActionCode;
const { Member: MemberRoute } = EventDetailModalRoute;

/** What can be done about the invitations to a shift. */
export function useInvitationActions(event: ScheduleEvent, run: RunAction) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isPlanner = useIsPlanner();

  return {
    canInvite: isPlanner && event.canInviteMore,
    invite: (memberIds: string[]) => void run(CREATE_INVITATIONS, { memberIds }),

    optionsFor(entry: AnswersListEntry): ActionSheetOption[] {
      const isInvited = !(entry instanceof Member);
      const memberId = isInvited ? entry.memberId : entry._id;
      const options: ActionSheetOption[] = [
        {
          text: t('event:detail.actions.viewProfile'),
          handler: () => openInShift(navigation, MemberRoute, { memberId }),
        },
      ];
      // Without answers of its own, a request is listed with those of the one before: they are history.
      if (!isInvited || event.isDraft || !event.request?.answers || !isPlanner) return options;
      const answerId = entry._id;
      return [
        ...options,
        {
          text: t('event:detail.actions.resendInvitation'),
          handler: () => void run(RESEND_INVITATION, { answerId }),
        },
        {
          text: t('event:detail.actions.forceAccept'),
          handler: () => void run(ANSWER_YES, { answerId, memberId }),
        },
        {
          text: t('event:detail.actions.forceDecline'),
          handler: () => void run(ANSWER_NO, { answerId, memberId }),
        },
        {
          text: t('event:detail.actions.cancelInvitation'),
          handler: () => void run(CANCEL_INVITATION, { answerId }),
          deleteOption: true,
        },
      ];
    },
  };
}

export type InvitationActions = ReturnType<typeof useInvitationActions>;
