import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { fullNameOf, initialsOf } from '@/model/organisation/personNames';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { useAddOnce } from '@/session/useAddOnce';
import { IconButton } from '@/ui/IconButton';
import { Dialog } from '@/ui/overlay/Dialog';
import { Avatar } from '@/ui/people/Avatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import { TabSection } from '../TabSection';
import { candidateKey } from '../useCandidate';
import { RemoveMenu } from './RemoveMenu';

/** What managers tell each other about a candidate. */
export function CandidateManagerNotes({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  const { formatTimeAgo } = useLocalization();
  const now = useNow();
  const { addManagerNote, deleteManagerNote, getById } = useCandidatesApi();
  const [isWriting, setIsWriting] = useState(false);
  const close = () => setIsWriting(false);
  const { run: add, isRunning } = useAddOnce({
    items: candidate.managerNotes,
    getItems: async () => (await getById(candidate._id)).candidate.managerNotes,
    add: (text: string) => addManagerNote(candidate._id, text),
    isSame: ({ note }, text) => note === text,
    invalidates: [candidateKey(candidate._id)],
    onAdded: close,
  });
  const managerNotes = candidate.managerNotes ?? [];
  return (
    <TabSection
      title={t('event:candidateDetail.tabs.NOTES')}
      beside={
        <IconButton
          icon="material-community/plus"
          label={t('shared:actions.add')}
          color={theme.colors.primary[500]}
          onPress={() => setIsWriting(true)}
        />
      }
      emptyText={managerNotes.length ? undefined : t('event:candidateDetail.emptyStateNotes')}
    >
      {managerNotes.map((item) => {
        const author = { fName: item.createdByFirstName, lName: item.createdByLastName };
        const caption = t('event:candidateDetail.notes.publishedBy', {
          name: fullNameOf(author),
          date: formatTimeAgo(now, item.createdAtDateTime),
        });
        return (
          <NoteByPerson
            key={item._id}
            avatar={<Avatar size={30} memberInitials={initialsOf(author)} />}
            note={item.note}
            caption={caption}
            menu={
              <RemoveMenu
                candidateId={candidate._id}
                item={item}
                subject={caption}
                remove={deleteManagerNote}
              />
            }
          />
        );
      })}
      <Dialog
        visible={isWriting}
        iconName="material-community/message-text-outline"
        iconVariant="info"
        title={t('placeholders.note')}
        hasNote
        noteOptional={false}
        isBusy={isRunning}
        primaryActionText={t('confirm')}
        secondaryButtonText={t('cancel')}
        confirmAction={(text) => void add(text)}
        onDismiss={close}
      />
    </TabSection>
  );
}
