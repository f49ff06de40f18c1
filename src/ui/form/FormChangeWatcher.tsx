import { useEffect, useEffectEvent, useRef } from 'react';
import type { FormState } from './useForm';

interface Props<Values extends object> {
  form: FormState<Values>;
  /** The values to watch; all of them when absent. */
  fields?: readonly (keyof Values)[];
  /** How many milliseconds without a further change it takes to report one. */
  debounceTime?: number;
  /** Keeps the values that the form starts with from being reported. */
  skipFirstChange?: boolean;
  onChange: (form: FormState<Values>) => void;
}

/** Draws nothing: reports changes of a form's values after a pause. */
export function FormChangeWatcher<Values extends object>({
  form,
  fields,
  debounceTime = 0,
  skipFirstChange = true,
  onChange,
}: Props<Values>) {
  const snapshot = JSON.stringify(
    fields ? fields.map((field) => form.values[field] ?? null) : form.values,
  );
  const reported = useRef(skipFirstChange ? snapshot : undefined);
  const report = useEffectEvent(() => {
    if (snapshot === reported.current) return;
    reported.current = snapshot;
    onChange(form);
  });
  useEffect(() => {
    const timer = setTimeout(() => report(), debounceTime);
    return () => clearTimeout(timer);
  }, [snapshot, debounceTime]);
  return null;
}
