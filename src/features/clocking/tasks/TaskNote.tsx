import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { TextField } from '@/ui/form/TextField';
import { IconButton } from '@/ui/IconButton';
import { FormSection } from '@/ui/layout/FormSection';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useTaskNote } from './useEventTasks';

const LONGEST = 500;

interface Props {
  eventId: string;
  taskEntry: TaskEntry;
}

/** What the member of the shift says about a task; everybody else reads it. */
export function TaskNote({ eventId, taskEntry: { _id, note } }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const { event } = useEvent({ eventId });
  const me = useCurrentMember();
  /** Absent while nobody writes. */
  const [typed, setTyped] = useState<string>();
  const { run: save, isRunning } = useTaskNote(eventId, _id, () => setTyped(undefined));

  const isAssignee = !!event?.memberId && event.memberId === me?._id;
  const member = event?.member;
  const showOptions = () =>
    showActionSheet({
      options: [
        { text: t('modify'), icon: 'custom/edit', handler: () => setTyped(note) },
        {
          text: t('delete'),
          icon: 'material/delete-outline',
          deleteOption: true,
          handler: () => void save(''),
        },
        { text: t('cancel'), cancelOption: true },
      ],
    });

  if (typed !== undefined) {
    const isTooLong = typed.length > LONGEST;
    return (
      <FormSection title={t('note')}>
        <TextField
          multiline
          textAffix={`${t('note')} (${t('optional')})`}
          value={typed}
          onTextChange={setTyped}
          helperText={t('maxLengthCount', { count: typed.length, max: LONGEST })}
          helperTextAlign="right"
          error={isTooLong}
          extraProps={{ autoFocus: true, editable: !isRunning }}
        />
        <ButtonRow style={styles.buttons}>
          <Button variant="outlined" disabled={isRunning} onPress={() => setTyped(undefined)}>
            {t('cancel')}
          </Button>
          <Button
            color="primary"
            disabled={!typed || isTooLong}
            loading={isRunning}
            onPress={() => void save(typed)}
          >
            {t('save')}
          </Button>
        </ButtonRow>
      </FormSection>
    );
  }
  if (!note)
    return (
      <FormSection title={t('note')}>
        {isAssignee ? (
          <Button
            variant="outlined"
            icon="custom/note"
            style={styles.add}
            onPress={() => setTyped('')}
          >
            {t('clocking:taskInfo.addNote')}
          </Button>
        ) : (
          <Text>{t('clocking:taskInfo.noNote')}</Text>
        )}
      </FormSection>
    );
  return (
    <FormSection title={t('note')}>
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
        {isAssignee && (
          <IconButton
            icon="material-community/dots-vertical"
            label={t('shared:actions.actions')}
            disabled={isRunning}
            onPress={showOptions}
          />
        )}
      </View>
    </FormSection>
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
