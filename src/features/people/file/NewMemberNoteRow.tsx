import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNow } from '@/ui/useNow';
import { MemberNoteEditor } from './MemberNoteEditor';
import { useCreateNote } from './useSaveNote';

interface Props {
  memberId: string;
  onEnd: () => void;
}

/** The next note about a member, while it is written. */
export function NewMemberNoteRow({ memberId, onEnd }: Props) {
  const { formatDate } = useLocalization();
  const author = useCurrentMember();
  const today = useNow();
  const { run } = useCreateNote(memberId, onEnd);
  if (!author) return null;
  const caption = `${author.fullName}, ${formatDate(today)}`;
  return <MemberNoteEditor {...{ author, caption, onEnd }} save={run} />;
}
