import DateTimePicker from '@react-native-community/datetimepicker';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import type { DatePickerProps } from './DatePicker';
import { DatePickerDialog } from './DatePickerDialog';

export const DatePicker = (props: DatePickerProps) => (
  <DatePickerDialog {...props}>
    {(date, setDate) => (
      <View style={styles.wide}>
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
      </View>
    )}
  </DatePickerDialog>
);

// A calendar is 280 points wide, and a small iPhone has no more within the dialog's edges.
const styles = StyleSheet.create({ wide: { alignItems: 'center', marginHorizontal: -16 } });
