import { useRef } from 'react';
import { View } from 'react-native';
import type { FormProps } from './Form';
import { FormSubmitContext } from './FormSubmitContext';

/** A real form element and submit event are what password managers look for. */
export function Form({ children, onSubmit, userName, style }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  return (
    <form
      ref={form}
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    >
      {userName && <input hidden readOnly autoComplete="username" value={userName} />}
      <FormSubmitContext value={() => form.current?.requestSubmit()}>
        <View style={style}>{children}</View>
      </FormSubmitContext>
    </form>
  );
}
