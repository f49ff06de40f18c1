import { useState } from 'react';
import { isGone } from '@/http/isGone';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Member } from '@/model/organisation/Member';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberService } from '@/model/organisation/members/memberService';
import { useWrite } from '@/http/useWrite';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { EditTextDialog } from '../fields/EditTextDialog';
import { memberNotesKey } from './useMemberNotes';

interface Props {
  memberId: string;
  note: MemberNote;
  author: Member;
}

export function MemberNoteRow({ memberId, note: { _id, note, createdAtDateTime }, author }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const [isEditing, setIsEditing] = useState(false);
  const close = () => setIsEditing(false);
  const invalidates = [memberNotesKey(memberId)];
  const { run: update, isRunning: isUpdating } = useWrite({
    write: (text: string) => memberService.updateNote(memberId, _id, text),
    invalidates,
    onDone: close,
  });
  const { run: remove, isRunning: isDeleting } = useWrite({
    // It may be gone already: somebody else was faster, or an answer was lost.
    write: () => isGone(memberService.deleteNote(memberId, _id)),
    invalidates,
  });
  const caption = `${author.fullName}, ${formatDate(createdAtDateTime)}`;
  return (
    <>
      <NoteByPerson
        avatar={<MemberAvatar member={author} size={40} />}
        note={note}
        caption={caption}
        menu={
          <MenuButton
            subject={caption}
            loading={isDeleting}
            options={[
              { text: t('modify'), handler: () => setIsEditing(true) },
              { text: t('delete'), deleteOption: true, handler: () => void remove() },
            ]}
          />
        }
      />
      <EditTextDialog
        visible={isEditing}
        title={t('modify')}
        initialValue={note}
        textAffix={t('fields.note')}
        multiline
        required
        isBusy={isUpdating}
        onEditValue={(text) => (text === note ? close() : update(text))}
        onDismiss={close}
      />
    </>
  );
}
