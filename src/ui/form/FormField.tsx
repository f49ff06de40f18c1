import { type ReactNode, use, useEffect, useEffectEvent, useId, useRef } from 'react';
import { type StyleProp, type TextInput, type TextStyle, View } from 'react-native';
import { FieldContext } from './FieldContext';
import { FieldMessage } from './FieldMessage';
import { shownError } from './fieldError';
import { FormBusyContext } from './FormBusyContext';
import type { FieldPath, FieldValue, KnownPath } from './formPaths';
import type { FormStore } from './formStore';
import { KeyboardAwareScrollViewContext } from './KeyboardAwareScrollViewContext';
import { useFormValue, useSelected } from './useForm';

export interface FormFieldProps<Values extends object, Path extends FieldPath<Values>> {
  /** The input, which takes the value, its handlers and its error from here. */
  children: ReactNode;
  form: FormStore<Values>;
  /** The path of the field's value: "email", "address.city". */
  name: Path & KnownPath<Values, Path>;
  errorStyle?: StyleProp<TextStyle>;
}

/**
 * Binds an input to a value of the form, and shows its error once the person was there. A refused submit
 * brings the first field with an error into view.
 */
export function FormField<Values extends object, Path extends FieldPath<Values>>({
  children,
  form,
  name,
  errorStyle,
}: FormFieldProps<Values, Path>) {
  const errorId = useId();
  const container = useRef<View>(null);
  const inputRef = useRef<TextInput | View>(null);
  const { scrollIntoView } = use(KeyboardAwareScrollViewContext);
  const value = useFormValue<Values, Path>(form, name);
  const refusals = useSelected(form, (state) => state.refusals);
  const isSubmitting = useSelected(form, (state) => state.isSubmitting);
  const isBusy = use(FormBusyContext) || isSubmitting;
  const error = useSelected(form, (state) => shownError(state, name));
  const message = error === true || !error ? undefined : error;

  const reveal = useEffectEvent(() => {
    if (!error || !container.current) return;
    // What the service has refused stands in an alert as well, which has the focus.
    const isOwnError = !form.getState().isValid;
    scrollIntoView(container.current, () => isOwnError && inputRef.current?.focus());
  });
  useEffect(() => {
    if (refusals) reveal();
  }, [refusals]);

  const onChange = (next: unknown) => form.setFieldValue(name, next as FieldValue<Values, Path>);
  const onBlur = () => form.setFieldTouched(name);
  const field = {
    value,
    onChange,
    onBlur,
    onSelect: (next: unknown) => {
      onChange(next);
      onBlur();
    },
    isInvalid: Boolean(error),
    errorId: message && errorId,
    inputRef,
  };
  return (
    <View ref={container}>
      <FormBusyContext value={isBusy}>
        <FieldContext value={field}>{children}</FieldContext>
      </FormBusyContext>
      {message && (
        <FieldMessage id={errorId} error style={errorStyle}>
          {message}
        </FieldMessage>
      )}
    </View>
  );
}
