import { useRef } from 'react';
import type { FormProps } from './Form';
import { FormFields } from './FormFields';

/** A real form element and submit event are what password managers look for. */
export function Form({ children, onSubmit, userName }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  return (
    <form
      ref={form}
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        // A form in a dialog is not part of the one that has opened it.
        event.stopPropagation();
        onSubmit();
      }}
    >
      {userName && <input hidden readOnly autoComplete="username" value={userName} />}
      <FormFields onSubmit={() => form.current?.requestSubmit()}>{children}</FormFields>
    </form>
  );
}
