import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEvent } from '@/features/shifts/events/useEvent';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { TextField } from '@/ui/form/TextField';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Collapsible } from '@/ui/layout/Collapsible';
import { FormSection } from '@/ui/layout/FormSection';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useTaskNote } from '@/features/shifts/tasks/useEventTasks';

interface Props {
  eventId: string;
  taskEntry: TaskEntry;
}

/** What the member of the shift says about a task; everybody else reads it. */
export function TaskNote({ eventId, taskEntry }: Props) {
  const { t } = useTranslation();
  const { event } = useEvent({ eventId });
  const me = useCurrentMember();
  const { note = '' } = taskEntry;
  /** What it said when somebody began to change it. */
  const [seen, setSeen] = useState<string>();
  const isEditing = seen !== undefined;
  const stopEditing = () => setSeen(undefined);
  const { run, isRunning } = useTaskNote(taskEntry, seen ?? note, stopEditing);
  const edit = event?.memberId && event.memberId === me?._id ? () => setSeen(note) : undefined;
  return (
    <FormSection title={t('note')}>
      <Collapsible in={!isEditing}>
        <SavedNote
          note={note}
          member={event?.member}
          isBusy={isRunning}
          onEdit={edit}
          onDelete={() => void run({ note: '' })}
        />
      </Collapsible>
      <Collapsible in={isEditing}>
        <NoteEditor note={note} isBusy={isRunning} save={run} onCancel={stopEditing} />
      </Collapsible>
    </FormSection>
  );
}

interface SavedNoteProps {
  note: string;
  member?: Member;
  isBusy: boolean;
  /** Absent for those who only read. */
  onEdit?: () => void;
  onDelete: () => void;
}

function SavedNote({ note, member, isBusy, onEdit, onDelete }: SavedNoteProps) {
  const { t } = useTranslation();
  if (!note)
    return onEdit ? (
      <Button variant="outlined" icon="custom/note" style={styles.add} onPress={onEdit}>
        {t('clocking:taskInfo.addNote')}
      </Button>
    ) : (
      <Text>{t('clocking:taskInfo.noNote')}</Text>
    );
  return (
    <View style={styles.note}>
      <View style={styles.texts}>
        {member && (
          <View style={styles.author}>
            <MemberAvatar member={member} size={24} />
            <Text weight="bold" style={styles.name}>
              {member.fullName}
            </Text>
          </View>
        )}
        <Text selectable>{note}</Text>
      </View>
      {onEdit && (
        <MenuButton
          loading={isBusy}
          options={[
            { text: t('modify'), icon: 'custom/edit', handler: onEdit },
            {
              text: t('delete'),
              icon: 'material/delete-outline',
              deleteOption: true,
              handler: onDelete,
            },
          ]}
        />
      )}
    </View>
  );
}

const LONGEST = 500;

interface EditorProps {
  note: string;
  isBusy: boolean;
  save: (change: { note: string }) => Promise<unknown>;
  onCancel: () => void;
}

function NoteEditor({ note, isBusy, save, onCancel }: EditorProps) {
  const { t } = useTranslation();
  const [typed, setTyped] = useState(note);
  const isTooLong = typed.length > LONGEST;
  async function submit() {
    const failure = await save({ note: typed });
    // Somebody else has written, too: both texts are there to be edited.
    if (failure instanceof ChangedByOthersError && 'note' in failure.theirs)
      setTyped(String(failure.theirs.note));
  }
  return (
    <>
      <ClosedByButtons />
      <TextField
        multiline
        textAffix={`${t('note')} (${t('optional')})`}
        value={typed}
        onTextChange={setTyped}
        helperText={t('maxLengthCount', { count: typed.length, max: LONGEST })}
        helperTextAlign="right"
        error={isTooLong}
        extraProps={{ autoFocus: true, editable: !isBusy }}
      />
      <ButtonRow style={styles.buttons}>
        <Button variant="outlined" disabled={isBusy} onPress={onCancel}>
          {t('cancel')}
        </Button>
        <Button
          color="primary"
          disabled={!typed || isTooLong}
          loading={isBusy}
          onPress={() => void submit()}
        >
          {t('save')}
        </Button>
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { marginTop: 12 },
  add: { borderStyle: 'dashed', borderColor: theme.colors.grey[500] },
  note: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  texts: { flex: 1, gap: 8 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
