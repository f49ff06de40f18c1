import { useEffect, useState, useSyncExternalStore } from 'react';
import type { FieldPath, FieldValue } from './formPaths';
import { getAt } from './formPaths';
import { createFormStore, type FormOptions, type FormState, type FormStore } from './formStore';

/** A form's values. A change draws only what follows it: its `FormField` and the hooks below. */
export function useForm<Values extends object>(options: FormOptions<Values>): FormStore<Values> {
  const [form] = useState(() => createFormStore(options));
  useEffect(() => form.setOptions(options), [form, options]);
  return form;
}

/** Follows a part of the state that is the same object, or an equal text or number, until it changes. */
export const useSelected = <Values extends object, Selected>(
  form: FormStore<Values>,
  select: (state: FormState<Values>) => Selected,
): Selected => useSyncExternalStore(form.subscribe, () => select(form.getState()));

/** One value, for what depends on it elsewhere in the form. */
export const useFormValue = <Values extends object, Path extends FieldPath<Values>>(
  form: FormStore<Values>,
  path: Path,
): FieldValue<Values, Path> =>
  useSelected(form, ({ values }) => getAt(values, path) as FieldValue<Values, Path>);

/** How the form stands as a whole: it is drawn when that changes, not with every keystroke. */
export const useFormState = <Values extends object>(form: FormStore<Values>) => ({
  isSubmitting: useSelected(form, ({ isSubmitting }) => isSubmitting),
  isValid: useSelected(form, ({ isValid }) => isValid),
  dirty: useSelected(form, ({ dirty }) => dirty),
  refusals: useSelected(form, ({ refusals }) => refusals),
});
