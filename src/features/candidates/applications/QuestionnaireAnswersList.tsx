/*
 * Joins answers, which hold only ids, with the questions they belong to, and draws one row for
 * each question found. The texts come from the map of questions in the reader's language, and an
 * icon tells whether the chosen answer was an expected one.
 */
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { QuestionnaireResponse } from '@/model/scheduling/candidate/MarketApplication';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useQuestionsMap } from './useQuestionsMap';

const { error, grey, success } = theme.colors;

interface Props {
  answers: NonNullable<QuestionnaireResponse['answers']>;
}

/** Each question with its answer, and whether that is the one hoped for. */
export function QuestionnaireAnswersList({ answers }: Props) {
  const { getLocalizedValue } = useLocalization();
  const { questionsMap } = useQuestionsMap();
  return answers.map(({ questionId, answerChoiceId }) => {
    const question = questionsMap[questionId];
    // It may have been taken out of the company's list since.
    if (!question) return null;
    // The choice may be missing, for instance when the answer names none that the question still
    // has. The question is then shown alone, with neither text nor icon, so that it doesn't pass
    // for a wrong answer.
    const choice = question.answerChoices?.find(({ _id }) => _id === answerChoiceId);
    return (
      <View key={questionId} style={styles.row}>
        <Text style={styles.question}>{getLocalizedValue(question.texts)}</Text>
        {choice && (
          <View style={styles.answer}>
            <Text weight="medium" style={styles.choice}>
              {getLocalizedValue(choice.texts)}
            </Text>
            {choice.expected ? (
              <Icon inText name="custom/check" size={16} color={success[600]} />
            ) : (
              <Icon inText name="material/close" size={16} color={error[600]} />
            )}
          </View>
        )}
      </View>
    );
  });
}

/**
 * The question takes whatever width the answer leaves, which is at least about half the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderColor: grey[200],
  },
  question: { flex: 1 },
  // Short answers stay whole, long ones leave room for the question.
  answer: { maxWidth: '50%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  choice: { flexShrink: 1 },
});
