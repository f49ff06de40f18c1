import { type ReactNode, use, useEffect, useEffectEvent, useId, useRef } from 'react';
import { type StyleProp, type TextInput, type TextStyle, View } from 'react-native';
import { FieldContext } from './FieldContext';
import { FieldMessage } from './FieldMessage';
import { type FormFeedback, shownError } from './fieldError';
import { KeyboardAwareScrollViewContext } from './KeyboardAwareScrollViewContext';

interface Props {
  children: ReactNode;
  form: FormFeedback;
  /** The path of the field's value: "email", "address.city". */
  name: string;
  errorStyle?: StyleProp<TextStyle>;
}

/** An input with its error, which shows once the field was touched. A refused submit brings the
 * first field with an error into view. */
export function FormField({ children, form, name, errorStyle }: Props) {
  const errorId = useId();
  const container = useRef<View>(null);
  const inputRef = useRef<TextInput>(null);
  const { scrollIntoView } = use(KeyboardAwareScrollViewContext);
  const error = shownError(form, name);

  const reveal = useEffectEvent(() => {
    if (error && container.current)
      scrollIntoView(container.current, () => inputRef.current?.focus());
  });
  useEffect(() => {
    if (form.refusals) reveal();
  }, [form.refusals]);

  return (
    <View ref={container}>
      <FieldContext value={{ inputRef, errorId: error && errorId }}>{children}</FieldContext>
      {error && (
        <FieldMessage id={errorId} error style={errorStyle}>
          {error}
        </FieldMessage>
      )}
    </View>
  );
}
