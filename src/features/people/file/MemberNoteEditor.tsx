import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { showWhole } from '@/platform/showWhole';
import { FormField } from '@/ui/form/FormField';
import { StayingOpen } from '@/ui/form/StayingOpen';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { IconButton } from '@/ui/IconButton';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { NoteByPerson } from '@/ui/people/NoteByPerson';
import { theme } from '@/ui/theme';

interface Props {
  author: Member;
  caption: string;
  /** What the note says already. */
  text?: string;
  /** Resolves with what went wrong, if anything did: the row stays, with what was typed. */
  save: (values: { note: string }) => Promise<unknown>;
  onEnd: () => void;
}

/** The menu from which a note is changed keeps the focus until it is gone, in milliseconds. */
const MENU = 500;

/** Writes a note where it will stand. */
export function MemberNoteEditor({ author, caption, text = '', save, onEnd }: Props) {
  const { t } = useTranslation();
  const form = useForm({
    initialValues: { note: text },
    onSubmit: (values) => (values.note.trim() && values.note !== text ? save(values) : onEnd()),
  });
  const { isSubmitting } = useFormState(form);
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), MENU);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View ref={showWhole}>
      {isSubmitting && <StayingOpen />}
      <NoteByPerson
        avatar={<MemberAvatar member={author} size={40} />}
        note={
          <FormField form={form} name="note">
            <TextField
              multiline
              textAffix={t('fields.note')}
              inputRef={input}
              extraProps={{ autoFocus: true }}
              onBlur={() => {
                if (!text && !form.getState().values.note) onEnd();
              }}
            />
          </FormField>
        }
        caption={caption}
        menu={
          <View style={styles.buttons}>
            <IconButton
              icon="material-community/close"
              label={t('cancel')}
              disabled={isSubmitting}
              onPress={onEnd}
            />
            <LoadingIconButton
              icon="material-community/send"
              label={t('save')}
              color={theme.colors.primary[400]}
              loading={isSubmitting}
              onPress={() => void form.submitForm()}
            />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // A thumb that misses one of them does not hit the other.
  buttons: { alignSelf: 'stretch', justifyContent: 'space-between' },
});
