import { useSelected } from '@/ui/form/useForm';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';

/** What a query asks about the shift; the same object while nothing changes that decides on the answer. */
export function useShiftQuestion<Question extends object | undefined>(
  form: EventForm,
  questionOf: (values: EventManageFormValues) => Question,
): Question {
  const text = useSelected(form, ({ values }) => JSON.stringify(questionOf(values) ?? null));
  return (JSON.parse(text) ?? undefined) as Question;
}
