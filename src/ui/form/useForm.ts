import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FormErrors, type FormFeedback, isTouched } from './fieldError';
import { type FieldPath, type FieldValue, setAt } from './formPaths';
import { isSameValue } from './isSameValue';

interface Options<Values extends object> {
  initialValues: Values;
  validate?: (values: Values) => FormErrors;
  /** Receives valid values only, and shows its own failures. */
  onSubmit: (values: Values) => unknown;
  /** Lets later initial values reach the fields that the user has not changed. To show another
   * record, mount the form anew with that record's id as its React key. */
  enableReinitialize?: boolean;
}

interface State<Values> {
  values: Values;
  initialValues: Values;
  touched: object;
  refusals: number;
  isSubmitting: boolean;
  /** Set by the first change or submit; a fresh form has no errors. */
  isChecked: boolean;
}

export interface FormState<Values extends object> extends FormFeedback {
  values: Values;
  initialValues: Values;
  isValid: boolean;
  /** Whether any value differs from its initial one. */
  dirty: boolean;
  isSubmitting: boolean;
  setFieldValue: <Path extends FieldPath<Values>>(
    path: Path,
    value: FieldValue<Values, Path>,
  ) => void;
  setFieldTouched: (path: FieldPath<Values>, touched?: boolean) => void;
  submitForm: () => Promise<void>;
}

const hasErrors = (errors: FormErrors) => Object.values(errors).some(Boolean);

export function useForm<Values extends object>({
  initialValues,
  validate = () => ({}),
  onSubmit,
  enableReinitialize = false,
}: Options<Values>): FormState<Values> {
  const [state, setState] = useState<State<Values>>({
    values: initialValues,
    initialValues,
    touched: {},
    refusals: 0,
    isSubmitting: false,
    isChecked: false,
  });
  // A submit right after a change sends the new value, though nothing was drawn in between.
  const latest = useRef(state);
  const update = (change: Partial<State<Values>>) => {
    latest.current = { ...latest.current, ...change };
    setState(latest.current);
  };

  const reinitialize = useEffectEvent((next: Values) => {
    const { values, initialValues: former } = latest.current;
    if (isSameValue(next, former)) return;
    const changed = Object.entries(values).filter(
      ([name, value]) => !isSameValue(value, former[name as keyof Values]),
    );
    update({ initialValues: next, values: { ...next, ...Object.fromEntries(changed) } });
  });
  useEffect(() => {
    if (enableReinitialize) reinitialize(initialValues);
  }, [enableReinitialize, initialValues]);

  const errors = state.isChecked ? validate(state.values) : {};

  return {
    values: state.values,
    initialValues: state.initialValues,
    touched: state.touched,
    refusals: state.refusals,
    isSubmitting: state.isSubmitting,
    errors,
    isValid: !hasErrors(errors),
    dirty: !isSameValue(state.values, state.initialValues),

    setFieldValue: (path, value) =>
      update({ values: setAt(latest.current.values, path, value), isChecked: true }),

    setFieldTouched: (path, touched = true) => {
      if (isTouched(latest.current.touched, path) !== touched)
        update({ touched: setAt(latest.current.touched, path, touched) });
    },

    submitForm: async () => {
      const { values, isSubmitting, refusals } = latest.current;
      if (isSubmitting) return;
      const found = validate(values);
      const refused = hasErrors(found);
      const names = Object.keys({ ...values, ...found });
      update({
        isChecked: true,
        touched: Object.fromEntries(names.map((name) => [name, true])),
        refusals: refused ? refusals + 1 : refusals,
        isSubmitting: !refused,
      });
      if (refused) return;
      const submit = async () => onSubmit(values);
      await submit().finally(() => update({ isSubmitting: false }));
    },
  };
}
