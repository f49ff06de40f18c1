import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useField } from '@/ui/form/FieldContext';
import { TextField } from '@/ui/form/TextField';

interface Props {
  /** The digits so far: the boxes show one each and hold nothing of their own. */
  value?: string;
  /** The number of boxes. */
  valueLength: number;
  onChange?: (value: string) => void;
}

export function VerificationCodeInput({ valueLength, ...given }: Props) {
  const { t } = useTranslation();
  const field = useField<string>();
  const value = given.value ?? field.value ?? '';
  const onChange = given.onChange ?? field.onChange;
  const boxes = useRef<(TextInput | null)[]>([]);
  const isErased = useRef(false);

  const replace = (box: number, text: string) =>
    onChange((value.slice(0, box) + text + value.slice(box + 1)).slice(0, valueLength));

  function erase(box: number) {
    if (value[box]) replace(box, '');
    boxes.current[box - 1]?.focus();
  }

  function change(box: number, typed: string) {
    const held = value[box] ?? '';
    // Messages write codes in groups: "123 456".
    const text = typed.replace(/\D/g, '');
    if (!typed) {
      // The keyboards of some phones name no key: there, the empty box is all that tells of it.
      if (!isErased.current) erase(box);
    } else if (text.length >= valueLength) {
      // A whole code, pasted before or behind the digit that was there.
      const isBehind = text.length > valueLength && text.startsWith(held);
      onChange(isBehind ? text.slice(held.length) : text.slice(0, valueLength));
      boxes.current[valueLength - 1]?.focus();
    } else if (text) {
      replace(box, text);
      boxes.current[box + 1]?.focus();
    }
  }

  return (
    <View style={styles.row}>
      {Array.from({ length: valueLength }, (_, box) => (
        <View key={box} style={styles.box}>
          <TextField
            inputRef={(input) => {
              boxes.current[box] = input;
            }}
            value={value[box] ?? ''}
            onTextChange={(text) => change(box, text)}
            onKeyPress={(event) => {
              isErased.current = event.nativeEvent.key === 'Backspace';
              if (!isErased.current) return;
              // Otherwise a browser erases in the box that gets the focus, too.
              event.preventDefault();
              erase(box);
            }}
            extraProps={{
              'aria-label': `${t('login:fieldCode')} ${box + 1}`,
              autoComplete: 'one-time-code',
              inputMode: 'numeric',
              // Room for a whole code as it was copied, beside the digit that is there.
              maxLength: 2 * valueLength,
              style: styles.digit,
              textContentType: 'oneTimeCode',
            }}
            style={styles.frame}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  box: { flex: 1 },
  frame: { paddingHorizontal: 4 },
  digit: { textAlign: 'center', textAlignVertical: 'center' },
});
