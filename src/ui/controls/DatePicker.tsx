import { useState } from 'react';
import DateTimePicker from '@react-native-community/datetimepicker';

export interface DatePickerProps {
  mode?: 'date' | 'time';
  isVisible: boolean;
  /** What it starts from; now when absent. */
  date?: Date;
  /** Both for days only: Android's clock has no bounds. */
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  is24Hour?: boolean;
  locale?: string;
}

/** Asks for a day or a time of day. Its owner shows and hides it. */
export const DatePicker = ({ isVisible, ...rest }: DatePickerProps) =>
  isVisible ? <OpenPicker {...rest} /> : null;

function OpenPicker({
  mode = 'date',
  date,
  onConfirm,
  onCancel,
  is24Hour = false,
  ...rest
}: Omit<DatePickerProps, 'isVisible'>) {
  // Another value would open the picker anew.
  const [value] = useState(() => date ?? new Date());
  return (
    <DateTimePicker
      {...rest}
      mode={mode}
      display={mode === 'date' ? 'calendar' : 'spinner'}
      value={value}
      is24Hour={is24Hour}
      onValueChange={(_, chosen) => onConfirm(chosen)}
      onDismiss={onCancel}
    />
  );
}
