import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { mapBy } from '@/model/collections/collections';
import { useQuestionnairesApi } from '@/model/scheduling/questionnaire/QuestionnairesApi';

/** All that one company asks. */
const EVERYTHING = { take: 1000, skip: 0 };

/** What the company asks people who apply, by the questions' ids. */
export function useQuestionsMap() {
  const { getQuestions } = useQuestionnairesApi();
  const { data } = useRead({ ...getQuestions.query(EVERYTHING), ...seldomChanges });
  const questions = data?.questions ?? [];
  return { questions, questionsMap: mapBy(questions, '_id') };
}
