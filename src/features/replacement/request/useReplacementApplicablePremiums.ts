import { useEffect, useState } from 'react';
import { createLookup } from '@/features/editor/lookups/createLookup';
import {
  createPremiumMerge,
  createPremiumOptions,
} from '@/features/editor/lookups/mergeApplicable';
import { operation } from '@/http/service';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { premiumEndpoints } from '@/model/scheduling/premium/endpoints';
import type { FormStore } from '@/ui/form/formStore';
import { isSameValue } from '@/ui/form/isSameValue';
import { getPremiumsRequest, type ReplacementFormValues } from './replacementRequests';

const getApplicable = operation(premiumEndpoints.getApplicable);

/** Keeps the premiums in step with who takes the shift, where the person decides on that. */
export function useReplacementApplicablePremiums(
  form: FormStore<ReplacementFormValues>,
  event: ScheduleEvent,
  isAsked: boolean,
) {
  const own = event.premiums ?? [];
  const [premiumOptions, setPremiumOptions] = useState(own);
  const [lookup] = useState(() => {
    const merge = createPremiumMerge();
    const list = createPremiumOptions(own);
    const questionOf = (values: ReplacementFormValues) =>
      isAsked ? getPremiumsRequest(event, values) : undefined;
    const first = questionOf(form.getState().values);
    return createLookup(form, {
      questionOf,
      ask: getApplicable,
      apply(applicable, asked) {
        const { premiums } = form.getState().values;
        const isUnchanged = isSameValue(questionOf(asked), first);
        form.setFieldValue('premiums', merge(premiums, applicable, isUnchanged));
        setPremiumOptions(list(applicable));
      },
    });
  });
  useEffect(() => {
    lookup.follow();
    return form.subscribe(lookup.follow);
  }, [form, lookup]);
  return {
    premiumOptions,
    /** Resolves once the premiums are those of the present choice. */
    settlePremiums: lookup.settle,
  };
}
