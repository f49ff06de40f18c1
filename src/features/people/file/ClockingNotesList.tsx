import { useTranslation } from '@/i18n/useTranslation';
import { mapBy } from '@/model/collections/collections';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { useMemberContext } from '../MemberContext';
import { NotesSection } from './NotesSection';
import { useMemberClockingNotes } from './useMemberNotes';

/** What was noted at the clocking of somebody's shifts. */
export function ClockingNotesList() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { shiftWithClockingNotes, clockingNotesMembers, read } = useMemberClockingNotes(member._id);
  const authors = mapBy(clockingNotesMembers, '_id');
  return (
    <NotesSection
      title={t('settings:clockingNotes')}
      read={read}
      notes={shiftWithClockingNotes.flatMap(({ _id, clocking }) => {
        const author = authors[clocking?.noteMemberId ?? ''];
        return author && clocking?.note ? (
          <NoteByPerson
            key={_id}
            avatar={<MemberAvatar member={author} size={40} />}
            note={clocking.note}
            caption={author.fullName}
          />
        ) : (
          []
        );
      })}
    />
  );
}
