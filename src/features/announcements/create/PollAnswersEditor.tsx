/*
 * Edits the answers of a poll and the two settings for who sees its result. It keeps no state:
 * each change goes to the parent by callback and comes back as new props. Answers are addressed by
 * id, while the numbers shown follow from their position. The second setting depends on the first,
 * and a change of either reports both together.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ChatPollAnswerOption } from '@/model/scheduling/chat/ChatMessage';
import { Button } from '@/ui/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { TextField } from '@/ui/form/TextField';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { NumberDisc } from './NumberDisc';
import type { PollOptions } from './useCreateAnnouncement';

interface Props {
  values: readonly ChatPollAnswerOption[];
  pollOptions: PollOptions;
  onAddValue: () => void;
  /**
   * By id, since positions shift: with the second of three removed, the third becomes number 2 and
   * its field keeps its text through the key.
   */
  onRemoveValue: (id: string) => void;
  onChangeValue: (id: string, text: string) => void;
  /**
   * Switching the result sets both settings alike: from true and false it goes to false and false,
   * from there to true and true. The participants can be switched only while the result is shown,
   * so they are not shown without it.
   */
  onPollOptionChange: (options: PollOptions) => void;
  /** The company shows its people to nobody: then polls do not either. */
  hideMembersSetting: boolean;
}

/** What a poll offers to answer, and what employees learn of the result. */
export function PollAnswersEditor({
  values,
  pollOptions: { canSeeAnswers, canSeeAnswerMembers },
  onAddValue,
  onRemoveValue,
  onChangeValue,
  onPollOptionChange,
  hideMembersSetting,
}: Props) {
  const { t } = useTranslation();
  // The remove button names the answer's text to screen readers, or its number while the text is
  // empty.
  return (
    <View style={styles.answers}>
      {values.map(({ _id, text }, index) => (
        <TextField
          key={_id}
          value={text}
          onTextChange={(typed) => onChangeValue(_id, typed)}
          extraProps={{ 'aria-label': `${t('announcement:create.option_poll')} ${index + 1}` }}
          startAdornment={<NumberDisc>{index + 1}</NumberDisc>}
          endAdornment={
            <IconButton
              icon="material-community/close"
              label={`${t('shared:actions.remove')}: ${text || index + 1}`}
              size={20}
              onPress={() => onRemoveValue(_id)}
              style={styles.remove}
            />
          }
        />
      ))}
      <Button
        variant="text"
        color="primary"
        icon="material-community/plus"
        fullWidth={false}
        onPress={onAddValue}
        style={styles.add}
      >
        {t('announcement:create.add_poll_option')}
      </Button>
      <View>
        <Checkbox
          checked={canSeeAnswers}
          disabled={hideMembersSetting}
          onPress={() =>
            onPollOptionChange({
              canSeeAnswers: !canSeeAnswers,
              canSeeAnswerMembers: !canSeeAnswers,
            })
          }
        >
          {t('announcement:create.poll_option_result')}
        </Checkbox>
        <Checkbox
          checked={canSeeAnswerMembers}
          disabled={hideMembersSetting || !canSeeAnswers}
          onPress={() =>
            onPollOptionChange({ canSeeAnswers, canSeeAnswerMembers: !canSeeAnswerMembers })
          }
        >
          {t('announcement:create.poll_option_participant')}
        </Checkbox>
      </View>
      {hideMembersSetting && (
        <Text size={12} color={theme.colors.grey[700]} style={styles.note}>
          {t('announcement:create.poll_options_disabled')}
        </Text>
      )}
    </View>
  );
}

/**
 * The negative margin moves the remove button 8 closer to the end of its field.
 */
const styles = StyleSheet.create({
  answers: { gap: 8 },
  remove: { marginEnd: -8 },
  add: { alignSelf: 'flex-start' },
  note: { fontStyle: 'italic' },
});
