import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { QuestionnaireResponse } from '@/model/scheduling/candidate/MarketApplication';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { Detail } from './Detail';
import { QuestionnaireAnswersList } from './QuestionnaireAnswersList';

const { grey } = theme.colors;
const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;

/** What the candidate has answered, first to what is a must. */
export function QuestionnaireAnswers({ response }: { response: QuestionnaireResponse }) {
  const { t } = useTranslation();
  const { answers = [], mustHavesCount, niceToHavesCount } = response;
  const bands = [
    {
      priority: MUST_HAVE,
      title: t('event:candidateDetail.screeningQuestions.mustHave'),
      icon: 'custom/must-have',
      passed: response.mustHavesPassed,
      count: mustHavesCount,
    },
    {
      priority: NICE_TO_HAVE,
      title: t('event:candidateDetail.screeningQuestions.niceToHave'),
      icon: 'custom/thumbs-up',
      passed: response.niceToHavesPassed,
      count: niceToHavesCount,
    },
  ];
  return (
    <View style={styles.answers}>
      <Detail
        icon="material-community/help-circle-outline"
        label={t('event:candidateDetail.screeningQuestions.title')}
      >
        {!mustHavesCount && !niceToHavesCount && <Text>{t('notApplicable')}</Text>}
      </Detail>
      {bands.map(({ priority, title, icon, passed, count }) => (
        <View key={priority}>
          <View style={styles.band}>
            <Text weight="medium" style={styles.title}>
              {title}
            </Text>
            <Icon name={icon} color={grey[700]} />
            <Text weight="medium">{count > 0 ? `${passed}/${count}` : t('notApplicable')}</Text>
          </View>
          <QuestionnaireAnswersList answers={answers.filter((one) => one.priority === priority)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 8 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderRadius: 4,
    backgroundColor: grey[100],
  },
  title: { flex: 1 },
});
