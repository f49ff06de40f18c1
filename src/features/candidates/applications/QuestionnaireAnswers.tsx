/*
 * Splits the answers to a questionnaire by priority and shows each group under a shaded band with
 * its score. The scores come from the counts in the response, the rows from its answers, so the
 * two are not computed from each other.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { QuestionnaireResponse } from '@/model/scheduling/candidate/MarketApplication';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { Detail } from './Detail';
import { QuestionnaireAnswersList } from './QuestionnaireAnswersList';
import { ScreeningScore, writeScore } from './ScreeningScore';

const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;

/** What the candidate has answered, first to what is a must. */
export function QuestionnaireAnswers({ response }: { response: QuestionnaireResponse }) {
  const { t } = useTranslation();
  const { answers = [], mustHavesCount, niceToHavesCount } = response;
  // The order here is the order on the screen. An answer whose priority is neither of these two
  // appears in no group.
  const bands = [
    { priority: MUST_HAVE, score: writeScore(response.mustHavesPassed, mustHavesCount) },
    { priority: NICE_TO_HAVE, score: writeScore(response.niceToHavesPassed, niceToHavesCount) },
  ];
  // The text for "not applicable" needs both counts to be zero or absent; with 0 musts and 2
  // nice-to-haves it stays away. The bands are drawn in either case.
  return (
    <View style={styles.answers}>
      <Detail
        icon="material-community/help-circle-outline"
        label={t('event:candidateDetail.screeningQuestions.title')}
      >
        {!mustHavesCount && !niceToHavesCount && <Text>{t('notApplicable')}</Text>}
      </Detail>
      {bands.map(({ priority, score }) => (
        <View key={priority}>
          <View style={styles.band}>
            <ScreeningScore isNamed priority={priority} score={score} />
          </View>
          <QuestionnaireAnswersList answers={answers.filter((one) => one.priority === priority)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 8 },
  band: { padding: 8, borderRadius: 4, backgroundColor: theme.colors.grey[100] },
});
