import type { CSSProperties } from 'react';
import { DateTime } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '../theme';
import type { DatePickerProps } from './DatePicker';
import { DatePickerDialog } from './DatePickerDialog';

export const DatePicker = (props: DatePickerProps) => (
  <DatePickerDialog {...props}>
    {(date, setDate) => <DateInput {...props} date={date} onChange={setDate} />}
  </DatePickerDialog>
);

interface Props extends Pick<DatePickerProps, 'mode' | 'minimumDate' | 'maximumDate'> {
  date: Date;
  /** Gets nothing while what is typed is no date, or out of bounds. */
  onChange: (date: Date | undefined) => void;
}

function DateInput({ mode = 'date', date, minimumDate, maximumDate, onChange }: Props) {
  const { t } = useTranslation();
  const start = DateTime.fromJSDate(date);
  const format = mode === 'date' ? 'yyyy-MM-dd' : 'HH:mm';
  const bound = (limit?: Date) =>
    limit && mode === 'date' ? DateTime.fromJSDate(limit).toFormat(format) : undefined;
  return (
    <input
      type={mode}
      aria-label={t(mode === 'date' ? 'datepicker.date' : 'datepicker.time')}
      defaultValue={start.toFormat(format)}
      min={bound(minimumDate)}
      max={bound(maximumDate)}
      required
      onChange={({ currentTarget: { value, validity } }) => {
        const { year, month, day, hour, minute } = DateTime.fromISO(value);
        const typed = mode === 'date' ? { year, month, day } : { hour, minute, second: 0 };
        onChange(validity.valid ? start.set(typed).toJSDate() : undefined);
      }}
      style={style}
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
