import { useRead } from '@/http/useRead';
import { useQuestionnairesApi } from '@/model/scheduling/questionnaire/QuestionnairesApi';

/** What people are asked who apply for a shift. */
export function useQuestionnaire(questionnaireId = '') {
  const { getById } = useQuestionnairesApi();
  const { data: questionnaire, refresh: reloadQuestionnaire } = useRead({
    ...getById.query(questionnaireId),
    enabled: !!questionnaireId,
  });
  return { questionnaire, reloadQuestionnaire };
}
