import { useState } from 'react';
import { keyOf } from '@/http/reading';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberService } from '@/model/organisation/members/memberService';
import { useCreate } from '@/ui/form/useCreate';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { EditTextDialog } from '../fields/EditTextDialog';
import { useMemberContext } from '../MemberContext';
import { MemberNoteRow } from './MemberNoteRow';
import { NotesSection } from './NotesSection';
import { useMemberNotes } from './useMemberNotes';

/** What those who keep a member's file tell each other about them. */
export function MemberNotesList() {
  const { t } = useTranslation();
  const { _id: memberId } = useMemberContext().member;
  const { memberNotes = [], read } = useMemberNotes(memberId);
  const ownId = useCurrentMember()?._id;
  const [isWriting, setIsWriting] = useState(false);
  const close = () => setIsWriting(false);
  const { run: add, isRunning } = useCreate<string, MemberNote>({
    load: () => memberService.getNotes(memberId),
    isFrom: ({ note, createdByMemberId }, text) => note === text && createdByMemberId === ownId,
    async write(text, [made]) {
      if (made) await memberService.updateNote(memberId, made._id, text);
      else await memberService.createNote(memberId, text);
    },
    invalidates: [keyOf(memberEndpoints.get, memberId), keyOf(memberEndpoints.getNotes, memberId)],
    onDone: close,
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
