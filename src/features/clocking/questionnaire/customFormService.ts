import { answeredWith } from '@/http/answeredWith';
import { seldomChanges } from '@/http/queryClient';
import { operation, send } from '@/http/service';
import { useRead } from '@/http/useRead';
import { type CustomFormAnswer, customFormEndpoints, type CustomFormType } from './endpoints';

const customFormService = { get: operation(customFormEndpoints.get) };

export const customFormAnswersService = {
  postForm: (eventId: string, formType: CustomFormType, answers: CustomFormAnswer[]) =>
    answeredWith(
      'valid',
      send(customFormEndpoints.postAnswers, { params: { eventId, formType }, body: { answers } }),
    ),
};

/** A questionnaire; nothing is asked without an id. */
export function useCustomForm(formId = '') {
  const read = useRead({
    ...customFormService.get.query(formId),
    enabled: !!formId,
    ...seldomChanges,
  });
  return { customForm: read.data, read };
}
