import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import type { EventAnswerWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NoteItem } from '@/ui/layout/NoteItem';
import { AnswerStatusLines } from './AnswerStatusLines';
import { InvitationItem } from './InvitationItem';

interface Props {
  member: Member;
  answer: EventAnswerWithRelations;
  /** Tells when the invitation was seen. */
  showAdminAction: boolean;
  showStatus: boolean;
  workingHours?: number;
  onPressMore: () => void;
}

/** An invited member, with what has become of the invitation. */
export function EventAnswerItem({
  member,
  answer,
  showAdminAction,
  showStatus,
  workingHours,
  onPressMore,
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <InvitationItem
        member={member}
        hours={workingHours !== undefined && `(${workingHours}h)`}
        onPressMore={onPressMore}
      >
        <AnswerStatusLines {...{ answer, showAdminAction, showStatus }} />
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
