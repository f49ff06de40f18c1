import { type CSSProperties, type InputHTMLAttributes, use } from 'react';
import { DateTime } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { setTimeOfDay } from '@/model/time/wallClock';
import { FormSubmitContext } from '../form/FormSubmitContext';
import { theme } from '../theme';
import type { DatePickerProps } from './DatePicker';
import { DatePickerDialog } from './DatePickerDialog';
import { readTimeOfDay } from './readTimeOfDay';

export const DatePicker = (props: DatePickerProps) => (
  <DatePickerDialog {...props}>
    {(date, setDate) =>
      props.mode === 'time' ? (
        <TimeInput date={DateTime.fromJSDate(date, { zone: 'utc' })} onChange={setDate} />
      ) : (
        <DateInput {...props} date={DateTime.fromJSDate(date)} onChange={setDate} />
      )
    }
  </DatePickerDialog>
);

interface Props extends Pick<DatePickerProps, 'minimumDate' | 'maximumDate'> {
  date: DateTime;
  /** Gets nothing while what is typed cannot be chosen. */
  onChange: (date: Date | undefined) => void;
}

const ISO_DATE = 'yyyy-MM-dd';

function DateInput({ date, minimumDate, maximumDate, onChange }: Props) {
  const { t } = useTranslation();
  const bound = (limit?: Date) => limit && DateTime.fromJSDate(limit).toFormat(ISO_DATE);
  return (
    <Input
      type="date"
      aria-label={t('datepicker.date')}
      defaultValue={date.toFormat(ISO_DATE)}
      // To the browser, 27 is a year of the first century.
      min={bound(minimumDate) ?? '1900-01-01'}
      max={bound(maximumDate)}
      onChange={({ currentTarget: { value, validity } }) => {
        const { year, month, day } = DateTime.fromISO(value);
        onChange(validity.valid ? date.set({ year, month, day }).toJSDate() : undefined);
      }}
    />
  );
}

/** A browser's own input would write the time as the machine does, and not as the company. */
function TimeInput({ date, onChange }: Omit<Props, 'minimumDate' | 'maximumDate'>) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  return (
    <Input
      aria-label={t('datepicker.time')}
      defaultValue={formatTime(date)}
      onFocus={({ currentTarget }) => currentTarget.select()}
      onChange={({ currentTarget: { value } }) => {
        const minutes = readTimeOfDay(value);
        onChange(minutes === undefined ? undefined : setTimeOfDay(date, minutes).toJSDate());
      }}
    />
  );
}

function Input(props: InputHTMLAttributes<HTMLInputElement>) {
  const choose = use(FormSubmitContext);
  return (
    <input
      {...props}
      autoFocus
      required
      style={style}
      onKeyDown={({ key }) => key === 'Enter' && choose?.()}
    />
  );
}

const style: CSSProperties = {
  ...theme.customFonts.inter.regular,
  boxSizing: 'border-box',
  width: '100%',
  minHeight: 48,
  padding: '0 12px',
  fontSize: '1rem',
  color: theme.colors.grey[800],
  border: `1px solid ${theme.colors.grey[300]}`,
  borderRadius: 4,
  backgroundColor: theme.colors.white,
};
