import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

export interface DatePickerProps {
  /**
   * Times are handed over and chosen by the clock of UTC: after a flight the phone's picker goes by the new
   * zone, and the app by the old one until it starts anew.
   */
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
  is24Hour = false,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: Omit<DatePickerProps, 'isVisible'>) {
  const confirm = useEffectEvent(onConfirm);
  const cancel = useEffectEvent(onCancel);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      display: mode === 'date' ? 'calendar' : 'spinner',
      value: date ?? new Date(),
      timeZoneName: mode === 'time' ? 'UTC' : undefined,
      is24Hour,
      minimumDate,
      maximumDate,
      onValueChange: (_, chosen) => confirm(chosen),
      onDismiss: () => cancel(),
    }),
  );
  // Once: the library's component would turn the wheels back whenever its owner is drawn anew.
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}
