import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { useAddOnce } from '@/session/useAddOnce';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { EditTextDialog } from '../fields/EditTextDialog';
import { useMemberContext } from '../MemberContext';
import { MemberNoteRow } from './MemberNoteRow';
import { NotesSection } from './NotesSection';
import { memberNotesKey, useMemberNotes } from './useMemberNotes';

/** What those who keep a member's file tell each other about them. */
export function MemberNotesList() {
  const { t } = useTranslation();
  const { _id: memberId } = useMemberContext().member;
  const { keys } = useMembersApi();
  const { memberNotes = [], read } = useMemberNotes(memberId);
  const [isWriting, setIsWriting] = useState(false);
  const close = () => setIsWriting(false);
  const { run: add, isRunning } = useAddOnce({
    items: memberNotes,
    getItems: () => memberService.getNotes(memberId),
    add: (text: string) => memberService.createNote(memberId, text),
    isSame: ({ note }, text) => note === text,
    invalidates: [[keys.getById(memberId)], memberNotesKey(memberId)],
    onAdded: close,
  });
  const addNote = t('event:detail.addEmployeeNote');
  return (
    <NotesSection
      title={t('settings:notes')}
      read={read}
      notes={memberNotes.flatMap((note) =>
        note.createdByMember ? (
          <MemberNoteRow
            key={note._id}
            memberId={memberId}
            note={note}
            author={note.createdByMember}
          />
        ) : (
          []
        ),
      )}
    >
      <ProfileActionButton title={addNote} onPress={() => setIsWriting(true)} />
      <EditTextDialog
        visible={isWriting}
        title={addNote}
        textAffix={t('fields.note')}
        multiline
        required
        isBusy={isRunning}
        onEditValue={add}
        onDismiss={close}
      />
    </NotesSection>
  );
}
