import { useEffect, useEffectEvent, useRef } from 'react';
import type { FormState, FormStore } from './formStore';
import { useSelected } from './useForm';

interface Props<Values extends object> {
  form: FormStore<Values>;
  /** The values to watch; all of them when absent. */
  fields?: readonly (keyof Values)[];
  /** How many milliseconds without a further change it takes to report one. */
  debounceTime?: number;
  /** Keeps the values that the form starts with from being reported. */
  skipFirstChange?: boolean;
  onChange: (state: FormState<Values>) => void;
}

/** Draws nothing: reports changes of a form's values after a pause. */
export function FormChangeWatcher<Values extends object>({
  form,
  fields,
  debounceTime = 0,
  skipFirstChange = true,
  onChange,
}: Props<Values>) {
  const snapshot = useSelected(form, ({ values }) =>
    JSON.stringify(fields ? fields.map((field) => values[field] ?? null) : values),
  );
  const reported = useRef(skipFirstChange ? snapshot : undefined);
  const report = useEffectEvent(() => {
    if (snapshot === reported.current) return;
    reported.current = snapshot;
    onChange(form.getState());
  });
  useEffect(() => {
    const timer = setTimeout(() => report(), debounceTime);
    return () => clearTimeout(timer);
  }, [snapshot, debounceTime]);
  return null;
}
