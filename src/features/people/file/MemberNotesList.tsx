import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { MemberNoteWithRelations } from '@/model/organisation/members/MemberNote';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { useMemberContext } from '../MemberContext';
import { MemberNoteRow } from './MemberNoteRow';
import { NewMemberNoteRow } from './NewMemberNoteRow';
import { NotesSection } from './NotesSection';
import { useMemberNotes } from './useMemberNotes';

const NEW = 'new';

/** What those who keep a member's file tell each other about them. */
export function MemberNotesList() {
  const { t } = useTranslation();
  const { _id: memberId } = useMemberContext().member;
  const { memberNotes = [], read } = useMemberNotes(memberId);
  const [isAdding, setIsAdding] = useState(false);
  /** As they were when somebody began to change them. */
  const [changing, setChanging] = useState<readonly MemberNoteWithRelations[]>([]);
  const others = changing.filter((one) => !memberNotes.some(({ _id }) => _id === one._id));
  // What is being written outlasts a note that somebody else has deleted.
  const rows = [...memberNotes, ...others].flatMap((note) =>
    note.createdByMember ? (
      <MemberNoteRow
        key={note._id}
        memberId={memberId}
        note={note}
        author={note.createdByMember}
        seen={changing.find(({ _id }) => _id === note._id)}
        onModify={() => setChanging([...changing, note])}
        onEnd={() => setChanging((current) => current.filter(({ _id }) => _id !== note._id))}
      />
    ) : (
      []
    ),
  );
  if (isAdding)
    rows.push(<NewMemberNoteRow key={NEW} memberId={memberId} onEnd={() => setIsAdding(false)} />);
  return (
    <>
      <ClosedByButtons isOpen={isAdding || !!changing.length} />
      <NotesSection title={t('settings:notes')} read={read} notes={rows}>
        {!isAdding && (
          <ProfileActionButton
            title={t('event:detail.addEmployeeNote')}
            onPress={() => setIsAdding(true)}
          />
        )}
      </NotesSection>
    </>
  );
}
