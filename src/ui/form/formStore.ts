import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { HttpError } from '@/http/HttpError';
import { type FormErrors, type FormFeedback, isTouched } from './fieldError';
import { type FieldPath, type FieldValue, getAt, setAt } from './formPaths';
import { isSameValue } from './isSameValue';

export interface FormOptions<Values extends object> {
  /** Later ones reach the fields that the person has not changed. To show another record, mount the
   * form anew with that record's id as its React key. */
  initialValues: Values;
  validate?: (values: Values) => FormErrors;
  /**
   * Receives valid values only, and shows its own failures. Where it resolves with one, as the `run` of
   * `useWrite` does, what the service says about a field shows at that field, too, and so does what others
   * have made of it. `seen` holds what each field said before the person changed it.
   */
  onSubmit: (values: Values, seen: Values) => unknown;
  /** Shows errors from the first change on, also where the person has not been yet. */
  initialTouched?: boolean;
}

export interface FormState<Values extends object> extends FormFeedback {
  values: Values;
  initialValues: Values;
  isValid: boolean;
  /** Whether any value differs from its initial one. */
  dirty: boolean;
  isSubmitting: boolean;
}

/** A form's values and what there is to say about them. It stays the same object while they change. */
export interface FormStore<Values extends object> {
  /** For event handlers. What is drawn follows `useFormValue` and `useFormState`. */
  getState: () => FormState<Values>;
  subscribe: (listener: () => void) => () => void;
  setFieldValue: <Path extends FieldPath<Values>>(
    path: Path,
    value: FieldValue<Values, Path>,
  ) => void;
  /** For values that change together: nobody sees one of them without the others. */
  setFieldValues: (changes: Partial<Values>) => void;
  setFieldTouched: (path: FieldPath<Values>, touched?: boolean) => void;
  submitForm: () => Promise<void>;
  /** Back to the initial values, as if nobody had been there. */
  resetForm: () => void;
  /** Takes over what the component that owns the form says now. */
  setOptions: (options: FormOptions<Values>) => void;
}

/** What is kept; the rest of the state follows from it. */
interface Facts<Values> {
  values: Values;
  initialValues: Values;
  /** What each field said before the person changed it; later initial values reach only the others. */
  seen: Values;
  touched: object;
  refusals: number;
  isSubmitting: boolean;
  /** Set by the first change or submit; a fresh form has no errors. */
  isChecked: boolean;
  /** What the service has said about a value. */
  objection?: { path: string; value: unknown; message: string };
}

const hasErrors = (errors: FormErrors) => Object.values(errors).some(Boolean);

const allOf = (record: object) =>
  Object.fromEntries(Object.keys(record).map((name) => [name, true]));

const isPlain = (value: unknown): value is Record<string, unknown> =>
  !!value && Object.getPrototypeOf(value) === Object.prototype;

/** The next values with what was changed since the former ones, field by field where they are nested. */
export function keepChanges<T>(current: T, former: unknown, next: unknown): T {
  if (isSameValue(current, former)) return next as T;
  if (!isPlain(current) || !isPlain(former) || !isPlain(next)) return current;
  const kept: Record<string, unknown> = { ...next };
  for (const name in current)
    if (!isSameValue(current[name], former[name]))
      kept[name] = keepChanges(current[name], former[name], next[name]);
  return kept as T;
}

export function createFormStore<Values extends object>(
  firstOptions: FormOptions<Values>,
): FormStore<Values> {
  let options = firstOptions;
  const listeners = new Set<() => void>();

  const afresh = (initialValues: Values): Facts<Values> => ({
    values: initialValues,
    initialValues,
    seen: initialValues,
    touched: options.initialTouched ? allOf(initialValues) : {},
    refusals: 0,
    isSubmitting: false,
    isChecked: false,
    objection: undefined,
  });
  const validate = (values: Values) => options.validate?.(values) ?? {};

  function stateOf({ isChecked, objection, ...facts }: Facts<Values>): FormState<Values> {
    const { values, initialValues } = facts;
    const errors = isChecked ? validate(values) : {};
    const isObjected = objection && isSameValue(getAt(values, objection.path), objection.value);
    return {
      ...facts,
      // The service may think otherwise next time: its word keeps nobody from trying again.
      errors: isObjected ? setAt(errors, objection.path, objection.message) : errors,
      isValid: !hasErrors(errors),
      dirty: !isSameValue(values, initialValues),
    };
  }

  let facts = afresh(options.initialValues);
  let state = stateOf(facts);

  function update(change: Partial<Facts<Values>>) {
    facts = { ...facts, ...change };
    state = stateOf(facts);
    for (const listener of listeners) listener();
  }

  function objectionIn(failure: unknown, values: Values): Facts<Values>['objection'] {
    if (!(failure instanceof HttpError)) return undefined;
    const { field: path, message } = failure.body ?? {};
    const isOurs = typeof path === 'string' && (path.split('.')[0] ?? '') in values;
    return isOurs && message ? { path, value: getAt(values, path), message } : undefined;
  }

  return {
    getState: () => state,

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    setFieldValue: (path, value) =>
      update({ values: setAt(facts.values, path, value), isChecked: true }),

    setFieldValues: (changes) =>
      update({ values: { ...facts.values, ...changes }, isChecked: true }),

    setFieldTouched(path, touched = true) {
      if (isTouched(facts.touched, path) !== touched)
        update({ touched: setAt(facts.touched, path, touched) });
    },

    async submitForm() {
      const { values, seen, isSubmitting, refusals } = facts;
      if (isSubmitting) return;
      const errors = validate(values);
      const isRefused = hasErrors(errors);
      update({
        isChecked: true,
        touched: allOf({ ...values, ...errors }),
        refusals: isRefused ? refusals + 1 : refusals,
        isSubmitting: !isRefused,
        objection: undefined,
      });
      if (isRefused) return;
      let failure: unknown;
      try {
        failure = await options.onSubmit(values, seen);
      } finally {
        const objection = objectionIn(failure, values);
        if (failure instanceof ChangedByOthersError)
          update({ values: { ...facts.values, ...failure.theirs } });
        update({ isSubmitting: false, objection, refusals: objection ? refusals + 1 : refusals });
      }
    },

    resetForm: () => update(afresh(facts.initialValues)),

    setOptions(next) {
      options = next;
      const { initialValues } = next;
      const { values, initialValues: former } = facts;
      // Every refetch builds new objects.
      if (isSameValue(initialValues, former)) return update({});
      const seen = { ...initialValues };
      for (const name in seen)
        if (!isSameValue(values[name], former[name])) seen[name] = facts.seen[name];
      update({ initialValues, seen, values: keepChanges(values, former, initialValues) });
    },
  };
}
