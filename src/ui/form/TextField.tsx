import {
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { afterPress } from '@/platform/afterPress';
import { useGrowingField } from '@/platform/useGrowingField';
import { useLateFocus } from '@/platform/useLateFocus';
import { inputStyle } from '../inputStyle';
import { TypedContext } from '../overlay/TypedContext';
import { Text } from '../Text';
import { theme } from '../theme';
import { useField } from './FieldContext';
import { FieldMessage } from './FieldMessage';
import { FormBusyContext } from './FormBusyContext';
import { FormSubmitContext } from './FormSubmitContext';
import { readAddress } from './readAddress';

export interface TextFieldProps {
  /** The label, above the typed text. */
  textAffix?: string;
  value?: string;
  onTextChange?: (text: string) => void;
  placeholder?: string;
  multiline?: boolean;
  /** The line under the box; in the error colour with `error`. */
  helperText?: string;
  helperTextAlign?: TextStyle['textAlign'];
  error?: boolean;
  /** Further settings of the input. Those that the field makes itself win over them. */
  extraProps?: TextInputProps;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  inputRef?: Ref<TextInput>;
  /** Gets the focus from the return key. */
  nextTextField?: RefObject<TextInput | null>;
  onSubmitEditing?: () => void;
  onBlur?: TextInputProps['onBlur'];
  onKeyPress?: TextInputProps['onKeyPress'];
  /** Style of the box. */
  style?: StyleProp<ViewStyle>;
}

const { colors } = theme;

/**
 * The app's one text input: a bordered box with its label inside. In a `FormField` it needs neither value
 * nor handlers; one that it is given takes the place of the form's.
 */
export function TextField({
  textAffix,
  value,
  onTextChange,
  placeholder,
  multiline = false,
  helperText,
  helperTextAlign = 'left',
  error = false,
  extraProps,
  startAdornment,
  endAdornment,
  inputRef,
  nextTextField,
  onSubmitEditing,
  onBlur,
  onKeyPress,
  style,
}: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  const id = useId();
  const field = useField<string>();
  const isSent = use(FormBusyContext);
  const submitForm = use(FormSubmitContext);
  const reportTyped = use(TypedContext);
  const input = useRef<TextInput>(null);
  useImperativeHandle(inputRef, () => input.current as TextInput);
  useImperativeHandle(field.inputRef, () => input.current as TextInput);
  const change = onTextChange ?? field.onChange;
  const text = value ?? field.value ?? '';
  useGrowingField(input, text);
  const startsHere = useLateFocus(input, extraProps?.autoFocus);
  const takesAddress = extraProps?.inputMode === 'email' || extraProps?.inputMode === 'tel';
  const focusNext = nextTextField && (() => nextTextField.current?.focus());

  return (
    <View>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[
          styles.box,
          focused && styles.focusedBox,
          extraProps?.editable === false && styles.disabledBox,
          style,
        ]}
      >
        {startAdornment}
        <View style={styles.column}>
          {textAffix && (
            <Text
              nativeID={`${id}label`}
              size={12}
              color={focused ? colors.primary[500] : colors.grey[700]}
            >
              {textAffix}
            </Text>
          )}
          <TextInput
            // Android names an input by its label element, iOS only by its own text.
            aria-labelledby={textAffix && `${id}label`}
            accessibilityLabel={Platform.OS === 'ios' ? textAffix : undefined}
            {...extraProps}
            autoFocus={startsHere}
            editable={!isSent && extraProps?.editable}
            ref={input}
            aria-invalid={error || field.isInvalid}
            aria-describedby={field.errorId ?? (helperText && `${id}helper`)}
            autoCapitalize="none"
            selectionColor={colors.primary[400]}
            placeholderTextColor={colors.grey[700]}
            value={text}
            placeholder={placeholder}
            multiline={multiline}
            onChangeText={takesAddress ? (text) => change(readAddress(text)) : change}
            onChange={reportTyped}
            onKeyPress={onKeyPress}
            onFocus={() => setFocused(true)}
            onBlur={(event) => {
              setFocused(false);
              afterPress(() => (onBlur ? onBlur(event) : field.onBlur()));
            }}
            onSubmitEditing={onSubmitEditing ?? focusNext ?? submitForm}
            // Else the keyboard would go, and come again for the next field.
            submitBehavior={focusNext && !multiline ? 'submit' : undefined}
            style={[styles.input, multiline && styles.multiline, extraProps?.style]}
          />
        </View>
        {endAdornment}
      </Pressable>
      {helperText && (
        <FieldMessage id={`${id}helper`} error={error} style={{ textAlign: helperTextAlign }}>
          {helperText}
        </FieldMessage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.grey[300],
    backgroundColor: colors.white,
  },
  focusedBox: { borderColor: colors.primary[400] },
  disabledBox: { backgroundColor: colors.grey[200] },
  column: { flex: 1 },
  input: { ...inputStyle, minHeight: 26, padding: 0 },
  multiline: {
    minHeight: 80,
    maxHeight: 200,
    marginTop: 4,
    textAlignVertical: 'top',
    fieldSizing: 'content',
  } as TextStyle,
});
