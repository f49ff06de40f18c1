import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;

const looks = {
  [MUST_HAVE]: {
    icon: 'custom/must-have',
    title: 'event:candidateDetail.screeningQuestions.mustHave',
  },
  [NICE_TO_HAVE]: {
    icon: 'custom/thumbs-up',
    title: 'event:candidateDetail.screeningQuestions.niceToHave',
  },
} as const;

/** "2/3"; nothing when no such question was asked. */
export const writeScore = (passed: number, count: number): string | undefined =>
  count > 0 ? `${passed}/${count}` : undefined;

interface Props {
  priority: QuestionPriority;
  score: string | undefined;
  /** In full, where there is room for it; otherwise the icon says it to those who see it. */
  isNamed?: boolean;
}

/** How well somebody has answered the questions of one kind. */
export function ScreeningScore({ priority, score, isNamed = false }: Props) {
  const { t } = useTranslation();
  const { icon, title } = looks[priority];
  const text = score ?? t('common:notApplicable');
  return (
    <View accessible role="img" aria-label={`${t(title)}: ${text}`} style={styles.score}>
      {isNamed && (
        <Text weight="medium" style={styles.title}>
          {t(title)}
        </Text>
      )}
      <Icon name={icon} color={theme.colors.grey[700]} />
      <Text weight="medium">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
});
