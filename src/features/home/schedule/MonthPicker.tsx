import type { DateTime } from 'luxon';
import { useLargeText } from '@/ui/useLargeText';
import { useToday } from '@/ui/useNow';
import { DateGrid } from '@/ui/controls/DateGrid';

interface Props {
  selectedDate: DateTime;
  onMonthSelect: (date: DateTime) => void;
}

const months = Array.from({ length: 12 }, (_, index) => index);

/** The months of the selected year; only this year's are marked. */
export function MonthPicker({ selectedDate, onMonthSelect }: Props) {
  const today = useToday();
  const year = selectedDate.startOf('year');
  return (
    <DateGrid
      dates={months.map((index) => year.plus({ months: index }))}
      format={{ month: useLargeText() ? 'short' : 'long' }}
      isCurrent={(date) => date.hasSame(today, 'month')}
      isSelected={(date) => date.hasSame(selectedDate, 'month') && date.hasSame(today, 'year')}
      onSelect={onMonthSelect}
    />
  );
}
