import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatMessage, ChatPollAnswer } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { Spinner } from '@/ui/display/Spinner';
import { Choice } from '@/ui/controls/Choice';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type CountedAnswer, countAnswers } from './countAnswers';

const { grey, primary, white } = theme.colors;

interface Props {
  message: ChatMessage;
  results: readonly ChatPollAnswer[];
  /** Whom the announcement is for. */
  members: readonly ChatRoomMember[];
  onAnswerSelected: (answerId: string) => void;
  /** The answer that is on its way to the service. */
  sendingId?: string;
  canSeeAnswers: boolean;
  /** Without it nobody may see who chose what. */
  onPressMembers?: (members: ChatRoomMember[]) => void;
}

/** The answers to choose from, and how the others chose where that may be seen. */
export function AnnouncementPollView({
  message,
  results,
  members,
  onAnswerSelected,
  sendingId,
  canSeeAnswers,
  onPressMembers,
}: Props) {
  const ownId = useCurrentMember()?._id;
  const answers = countAnswers(message.poll?.answers ?? [], results, members, ownId);
  return (
    <View role="radiogroup" style={styles.answers}>
      {answers.map((answer) => (
        <View key={answer._id} style={[styles.answer, answer.isChosen && styles.chosen]}>
          <Choice
            kind="radio"
            status={answer.isChosen ? 'checked' : 'unchecked'}
            color={primary[500]}
            onPress={() => !answer.isChosen && onAnswerSelected(answer._id)}
            style={styles.choice}
          >
            <View style={styles.texts}>
              <Text weight={answer.isChosen ? 'medium' : 'regular'}>
                {answer.text}
                {canSeeAnswers && results.length > 0 && (
                  <Text size={12} weight="regular" color={grey[700]}>
                    {` ${answer.count}/${members.length}`}
                  </Text>
                )}
              </Text>
              {canSeeAnswers && <Bar answer={answer} />}
            </View>
          </Choice>
          {sendingId === answer._id && <Spinner size="large" style={styles.sending} />}
          {onPressMembers && results.length > 0 && (
            <View style={styles.answerers}>
              {answer.answerers.length > 0 && (
                <Answerers answer={answer} onPress={onPressMembers} />
              )}
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const Bar = ({ answer: { share, isChosen } }: { answer: CountedAnswer }) => (
  <View style={styles.bar}>
    <View
      style={[
        styles.filled,
        { width: `${share * 100}%`, backgroundColor: isChosen ? primary[400] : grey[500] },
      ]}
    />
  </View>
);

interface AnswerersProps {
  answer: CountedAnswer;
  onPress: (members: ChatRoomMember[]) => void;
}

function Answerers({ answer: { answerers, text }, onPress }: AnswerersProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={`${t('announcement:listMembers.title')}: ${text}`}
      onPress={() => onPress(answerers)}
      style={({ pressed }) => [styles.faces, pressed && styles.pressed]}
    >
      <AvatarGroup members={answerers} size={28} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 8 },
  answer: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
    backgroundColor: white,
  },
  chosen: { borderColor: primary[400], backgroundColor: primary[50] },
  choice: { flex: 1, minHeight: 54, paddingVertical: 8 },
  texts: { flex: 1, gap: 6, paddingEnd: 12 },
  bar: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: grey[200] },
  filled: { height: 4, borderRadius: 2 },
  // Around the circle that was pressed: nothing moves for it.
  sending: { position: 'absolute', start: 0, width: 44, pointerEvents: 'none' },
  // As wide without faces, so that all bars have one length.
  answerers: { width: 68 },
  faces: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
