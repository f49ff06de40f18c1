import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import type { EventAnswerWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NoteItem } from '@/ui/layout/NoteItem';
import { AnswerStatusLines } from './AnswerStatusLines';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { InvitationItem } from './InvitationItem';

interface Props {
  member: Member;
  answer: EventAnswerWithRelations;
  /** The member does not fit the shift, and was invited all the same. */
  isFallback: boolean;
  /** Tells when the invitation was seen. */
  showAdminAction: boolean;
  showStatus: boolean;
  workingHours?: number;
  options: readonly ActionSheetOption[];
}

/** An invited member, with what has become of the invitation. */
export function EventAnswerItem({
  member,
  answer,
  isFallback,
  showAdminAction,
  showStatus,
  workingHours,
  options,
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <InvitationItem
        member={member}
        hours={workingHours !== undefined && `(${workingHours}h)`}
        options={options}
      >
        <AnswerStatusLines {...{ answer, isFallback, showAdminAction, showStatus }} />
      </InvitationItem>
      {!!answer.note && (
        <NoteItem
          iconName="material-community/message-text"
          title={t('common:note')}
          note={answer.note}
          numberOfLines={0}
          fullWidth
        />
      )}
    </>
  );
}
