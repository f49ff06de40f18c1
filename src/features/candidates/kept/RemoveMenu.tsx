import { isGone } from '@/http/isGone';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useWrite } from '@/http/useWrite';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { candidateKey } from '../useCandidate';

interface Props {
  candidateId: string;
  item: { _id: string; createdByMemberId: string };
  /** What the person sees of it. */
  subject: string;
  remove: (candidateId: string, itemId: string) => Promise<unknown>;
}

/** Deletes a note or a file. Administrators can delete all of them, others what they have added. */
export function RemoveMenu({ candidateId, item, subject, remove }: Props) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  const { run, isRunning } = useWrite({
    mayRepeat: true,
    write: () => isGone(remove(candidateId, item._id)),
    invalidates: [candidateKey(candidateId)],
  });
  if (!member?.isAdmin && member?._id !== item.createdByMemberId) return null;
  return (
    <MenuButton
      subject={subject}
      loading={isRunning}
      options={[{ text: t('delete'), deleteOption: true, handler: () => void run() }]}
    />
  );
}
