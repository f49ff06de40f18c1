import { useState } from 'react';
import { isGone } from '@/http/isGone';
import { keyOf } from '@/http/reading';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Member } from '@/model/organisation/Member';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { useWrite } from '@/http/useWrite';
import { saveChanges } from '@/ui/form/saveChanges';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { EditTextDialog } from '../fields/EditTextDialog';

interface Props {
  memberId: string;
  note: MemberNote;
  author: Member;
}

export function MemberNoteRow({ memberId, note: memberNote, author }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { _id, note, createdAtDateTime } = memberNote;
  /** The note as it was when somebody began to change it. */
  const [shown, setShown] = useState<MemberNote>();
  const close = () => setShown(undefined);
  const invalidates = [keyOf(memberEndpoints.getNotes, memberId)];
  const { run: update, isRunning: isUpdating } = useWrite({
    write: (text: string) =>
      saveChanges({
        changes: { note: text },
        shown,
        load: async () => {
          const notes = await memberService.getNotes(memberId);
          return notes.find((one) => one._id === _id) ?? memberNote;
        },
        send: () => memberService.updateNote(memberId, _id, text),
      }),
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
              { text: t('modify'), handler: () => setShown(memberNote) },
              { text: t('delete'), deleteOption: true, handler: () => void remove() },
            ]}
          />
        }
      />
      <EditTextDialog
        visible={!!shown}
        title={t('modify')}
        initialValue={shown?.note}
        textAffix={t('fields.note')}
        multiline
        required
        isBusy={isUpdating}
        onEditValue={(text) => (text === shown?.note ? close() : update(text))}
        onDismiss={close}
      />
    </>
  );
}
