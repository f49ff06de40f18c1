import DateTimePicker from '@react-native-community/datetimepicker';
import { theme } from '../theme';
import type { DatePickerProps } from './DatePicker';
import { DatePickerDialog } from './DatePickerDialog';

export const DatePicker = (props: DatePickerProps) => (
  <DatePickerDialog {...props}>
    {(date, setDate) => (
      <DateTimePicker
        value={date}
        mode={props.mode ?? 'date'}
        timeZoneName={props.mode === 'time' ? 'UTC' : undefined}
        display={props.mode === 'time' ? 'spinner' : 'inline'}
        minimumDate={props.minimumDate}
        maximumDate={props.maximumDate}
        locale={props.locale}
        accentColor={theme.colors.primary[400]}
        themeVariant="light"
        onValueChange={(_, chosen) => setDate(chosen)}
      />
    )}
  </DatePickerDialog>
);
