/*
 * Offers the choice between no poll and a poll, and shows the answers editor for the latter. The
 * answers and options belong to the form above and come back through the callbacks; only the mode
 * is kept here. Choosing a mode also sets the answers, because a poll is sent on account of its
 * answers and not of the mode.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { type ChatPollAnswerOption, ChatPollOptions } from '@/model/scheduling/chat/ChatMessage';
import { RadioOption } from '@/ui/controls/RadioOption';
import { PollAnswersEditor } from './PollAnswersEditor';
import type { PollOptions } from './useCreateAnnouncement';

const { NONE, POLL } = ChatPollOptions;

interface Props {
  pollOptions: PollOptions;
  pollValues: readonly ChatPollAnswerOption[];
  onPollOptionsChange: (options: PollOptions) => void;
  onPollValuesChange: (values: ChatPollAnswerOption[]) => void;
  hideMembersSetting: boolean;
}

/** Whether the announcement asks something, and what. */
export function AnnouncementPollField({
  pollOptions,
  pollValues,
  onPollOptionsChange,
  onPollValuesChange,
  hideMembersSetting,
}: Props) {
  const { t } = useTranslation();
  // Not derived from pollValues: with all answers removed the editor stays open, so that new ones
  // can be added.
  const [mode, setMode] = useState(NONE);
  // The ids tell answers apart when they are edited or removed. Added ones get a random number
  // below 1 as text, which cannot equal '1' or '2'.
  const proposed = [
    { _id: '1', text: t('announcement:create.poll_template_first') },
    { _id: '2', text: t('announcement:create.poll_template_second') },
  ];
  function choose(chosen: ChatPollOptions) {
    // Pressing the chosen option again would otherwise put the proposed answers over those already
    // typed.
    if (chosen === mode) return;
    setMode(chosen);
    // Going to NONE empties the list, and returning to POLL starts again from the two proposals;
    // typed answers are not kept.
    onPollValuesChange(chosen === POLL ? proposed : []);
  }
  return (
    <View style={styles.field}>
      <View role="radiogroup">
        <RadioOption value={NONE} checked={mode === NONE} onPress={choose}>
          {t('announcement:create.option_none')}
        </RadioOption>
        <RadioOption value={POLL} checked={mode === POLL} onPress={choose}>
          {t('announcement:create.option_poll')}
        </RadioOption>
      </View>
      {mode === POLL && (
        <PollAnswersEditor
          values={pollValues}
          pollOptions={pollOptions}
          onAddValue={() =>
            onPollValuesChange([...pollValues, { _id: String(Math.random()), text: '' }])
          }
          onRemoveValue={(id) => onPollValuesChange(pollValues.filter(({ _id }) => _id !== id))}
          onChangeValue={(id, text) =>
            onPollValuesChange(
              pollValues.map((value) => (value._id === id ? { ...value, text } : value)),
            )
          }
          onPollOptionChange={onPollOptionsChange}
          hideMembersSetting={hideMembersSetting}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 12 } });
