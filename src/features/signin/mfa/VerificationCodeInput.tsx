import { type Ref, useImperativeHandle, useRef } from 'react';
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
  /** The first box. */
  ref?: Ref<TextInput>;
}

export function VerificationCodeInput({ valueLength, ref, ...given }: Props) {
  const { t } = useTranslation();
  const field = useField<string>();
  const value = given.value ?? field.value ?? '';
  const onChange = given.onChange ?? field.onChange;
  const boxes = useRef<(TextInput | null)[]>([]);
  const isErased = useRef(false);
  useImperativeHandle(ref, () => boxes.current[0] as TextInput);

  const goTo = (box: number) => boxes.current[Math.min(box, valueLength - 1)]?.focus();

  function erase(box: number) {
    if (value[box]) onChange(value.slice(0, box) + value.slice(box + 1));
    boxes.current[box - 1]?.focus();
  }

  /** What was added to a box beside the digit that it held. */
  function addedTo(box: number, digits: string) {
    const held = value[box];
    if (!held || digits.length === 1 || digits.length === valueLength) return digits;
    if (digits.startsWith(held)) return digits.slice(1);
    return digits.endsWith(held) ? digits.slice(0, -1) : digits;
  }

  function change(box: number, typed: string) {
    // Messages write codes in groups: "123 456".
    const digits = addedTo(box, typed.replace(/\D/g, ''));
    if (digits) {
      // A whole code fills all boxes, whichever it was pasted into; else digits replace digits.
      const start = digits.length < valueLength ? Math.min(box, value.length) : 0;
      const end = start + digits.length;
      onChange((value.slice(0, start) + digits + value.slice(end)).slice(0, valueLength));
      goTo(end);
    } else if (!typed && !isErased.current) {
      // The keyboards of some phones name no key: there, the empty box is all that tells of it.
      erase(box);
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
              const { key } = event.nativeEvent;
              if (key === value[box]) {
                // A browser tells of no change when the digit takes its own place.
                event.preventDefault();
                goTo(box + 1);
              }
              isErased.current = key === 'Backspace';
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
