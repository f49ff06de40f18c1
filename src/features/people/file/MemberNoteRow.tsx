import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Member } from '@/model/organisation/Member';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberService } from '@/model/organisation/members/memberService';
import { decide } from '@/ui/form/decide';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { MemberNoteEditor } from './MemberNoteEditor';
import { useChangeNote } from './useSaveNote';

interface Props {
  memberId: string;
  note: MemberNote;
  author: Member;
  /** The note as it was when somebody began to change it. */
  seen?: MemberNote;
  onModify: () => void;
  onEnd: () => void;
}

export function MemberNoteRow({ memberId, note, author, seen, onModify, onEnd }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { run: remove, isRunning } = useWrite({
    // What somebody has added since is not deleted unread.
    write: () =>
      decide<MemberNote, MemberNote, unknown>({
        shown: note,
        load: async () =>
          (await memberService.getNotes(memberId)).find(({ _id }) => _id === note._id),
        read: (one) => one.note,
        isDone: (one) => !one,
        send: () => memberService.deleteNote(memberId, note._id),
      }),
    mayRepeat: true,
    invalidates: [keyOf(memberEndpoints.getNotes, memberId)],
  });
  const caption = `${author.fullName}, ${formatDate(note.createdAtDateTime)}`;
  if (seen) return <ChangedNote {...{ memberId, seen, author, caption, onEnd }} />;
  return (
    <NoteByPerson
      avatar={<MemberAvatar member={author} size={40} />}
      note={note.note}
      caption={caption}
      menu={
        <MenuButton
          subject={caption}
          loading={isRunning}
          options={[
            { text: t('modify'), handler: onModify },
            { text: t('delete'), deleteOption: true, handler: () => void remove() },
          ]}
        />
      }
    />
  );
}

interface ChangedProps extends Pick<Props, 'memberId' | 'author' | 'onEnd'> {
  seen: MemberNote;
  caption: string;
}

function ChangedNote({ memberId, seen, onEnd, ...row }: ChangedProps) {
  const { run } = useChangeNote(memberId, seen, onEnd);
  return <MemberNoteEditor {...row} text={seen.note} save={run} onEnd={onEnd} />;
}
