/*
 * Shows the employee's note on a shift and lets the person who works it add, change or delete it.
 * The text comes from the event, while one piece of state keeps the note as it stood when editing
 * began and also decides whether the dialog is open. The add button and the options sheet lead to
 * the same dialog, and both editing and deleting end in the same save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { usePermissions } from '@/session/company/usePermissions';
import { Button } from '@/ui/Button';
import { IconButton } from '@/ui/IconButton';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { useEditRight } from '../events/useEditRight';
import { InfoRow } from './InfoRow';
import { NoteBox } from './NoteBox';
import { useEmployeeNote } from './useEmployeeNote';

/** A note that the member of the shift writes and those who plan it read. */
export function EmployeeNoteRow({ event }: { event: ScheduleEvent }) {
  const { t } = useTranslation();
  const { getIsCurrentUser } = usePermissions();
  const canEdit = useEditRight();
  const { showActionSheet } = useActionSheet();
  const { employeeNote = '', memberId } = event;
  /** What it said when somebody began to change it. */
  const [seen, setSeen] = useState<string>();
  const close = () => setSeen(undefined);
  // While the dialog is open this stays at the text the editing began with, even if a refreshed
  // event brings another one.
  const shown = seen ?? employeeNote;
  const { run, isRunning } = useEmployeeNote(event._id, shown, close);
  const save = (note: string) => run({ note });

  const isOwn = getIsCurrentUser(memberId ?? undefined);
  // Stands below the hooks, because React needs them called in the same order on each render.
  // Others than the owner get past it only when there is a note, so the add button is reached by
  // the owner alone.
  if (!isOwn && !(employeeNote && canEdit(event))) return null;

  // Without a note this stores an empty text, not undefined, which is enough to open the dialog.
  const edit = () => setSeen(employeeNote);
  const showOptions = () =>
    showActionSheet({
      options: [
        { text: t('event:detail.editNote'), icon: 'custom/edit', handler: edit },
        {
          text: t('event:detail.deleteNote'),
          icon: 'material/delete-outline',
          deleteOption: true,
          // Deleting is saving an empty note: once the event carries it, the owner sees the add
          // button again.
          handler: () => void save(''),
        },
      ],
    });
  return (
    <>
      {employeeNote ? (
        <InfoRow leftIcon="custom/note">
          <View style={styles.row}>
            <View style={styles.note}>
              <NoteBox note={employeeNote} caption={t('event:detail.employeeNote')} />
            </View>
            {isOwn && (
              <IconButton
                icon="material-community/dots-vertical"
                label={t('shared:actions.actions')}
                disabled={isRunning}
                onPress={showOptions}
              />
            )}
          </View>
        </InfoRow>
      ) : (
        <Button variant="outlined" icon="custom/note" style={styles.add} onPress={edit}>
          {t('event:detail.addEmployeeNote')}
        </Button>
      )}
      <EditValueDialog
        visible={seen !== undefined}
        title={t('event:detail.editNote')}
        initialValue={shown}
        textAffix={t('event:detail.employeeNote')}
        multiline
        isBusy={isRunning}
        onEditValue={save}
        onDismiss={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { flex: 1 },
  add: { marginTop: 15, borderStyle: 'dashed' },
});
