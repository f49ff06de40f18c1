/*
 * Lists the notes that managers wrote about a candidate and holds the dialog for a new one. The
 * notes come from the candidate passed in. Writing or deleting one invalidates the candidate's key
 * instead of altering a list here. State covers only the dialog: whether it is open, and a count
 * that gives each draft a dialog of its own.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { fullNameOf, initialsOf } from '@/model/organisation/personNames';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { IconButton } from '@/ui/IconButton';
import { Dialog } from '@/ui/overlay/Dialog';
import { Avatar } from '@/ui/people/Avatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import { TabSection } from '../TabSection';
import { RemoveMenu } from './RemoveMenu';
import { useAddNote } from './useAddNote';

/** What managers tell each other about a candidate. */
export function CandidateManagerNotes({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  const { formatTimeAgo } = useLocalization();
  // One moment serves all notes, so their ages are measured from the same point.
  const now = useNow();
  const { deleteManagerNote } = useCandidatesApi();
  const [isWriting, setIsWriting] = useState(false);
  // Used as the key of NewNote. A new number makes React discard the old dialog with its state and
  // mount a fresh one.
  const [drafts, setDrafts] = useState(0);
  // The first press takes the count from 0 to 1 and opens the dialog. Counting here and not on
  // closing leaves the dialog the same instance while it closes.
  const begin = () => {
    setDrafts(drafts + 1);
    setIsWriting(true);
  };
  const managerNotes = candidate.managerNotes ?? [];
  return (
    <TabSection
      title={t('event:candidateDetail.tabs.NOTES')}
      beside={
        <IconButton
          icon="material-community/plus"
          label={t('shared:actions.add')}
          color={theme.colors.primary[500]}
          onPress={begin}
        />
      }
      emptyText={managerNotes.length ? undefined : t('event:candidateDetail.emptyStateNotes')}
    >
      {managerNotes.map((item) => {
        // Brings the note's two name fields into the shape that both the initials and the full
        // name are made from.
        const author = { fName: item.createdByFirstName, lName: item.createdByLastName };
        // Serves twice: as the line that goes with the note, and as the subject by which
        // RemoveMenu tells one note's menu from another's.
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
      <NewNote
        // What became of an earlier draft is no business of the next one.
        key={drafts}
        candidateId={candidate._id}
        visible={isWriting}
        onClose={() => setIsWriting(false)}
      />
    </TabSection>
  );
}

interface NewNoteProps {
  candidateId: string;
  visible: boolean;
  /**
   * Called when the person dismisses the dialog, and also passed to useAddNote as what to do once
   * the note is added.
   */
  onClose: () => void;
}

/**
 * A component of its own so that the key can renew the dialog and the state of useAddNote
 * together, without touching the list.
 */
function NewNote({ candidateId, visible, onClose }: NewNoteProps) {
  const { t } = useTranslation();
  const { run: add, isRunning } = useAddNote(candidateId, onClose);
  return (
    <Dialog
      visible={visible}
      iconName="material-community/message-text-outline"
      iconVariant="info"
      title={t('placeholders.note')}
      hasNote
      noteOptional={false}
      isBusy={isRunning}
      primaryActionText={t('confirm')}
      secondaryButtonText={t('cancel')}
      confirmAction={(text) => void add(text)}
      onDismiss={onClose}
    />
  );
}
