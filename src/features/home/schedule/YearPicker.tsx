import type { DateTime } from 'luxon';
import { useToday } from '@/ui/useNow';
import { DateGrid } from '@/ui/controls/DateGrid';

interface Props {
  selectedDate: DateTime;
  onYearSelected: (date: DateTime) => void;
}

const COUNT = 12;
const years = Array.from({ length: COUNT }, (_, index) => index);

/** The selected month in the years around. */
export function YearPicker({ selectedDate, onYearSelected }: Props) {
  const today = useToday();
  const month = selectedDate.startOf('month');
  const first = month.year - (month.year % COUNT);
  return (
    <DateGrid
      dates={years.map((index) => month.set({ year: first + index }))}
      format={{ year: 'numeric' }}
      isCurrent={(date) => date.hasSame(today, 'year')}
      isSelected={(date) => date.equals(month)}
      onSelect={onYearSelected}
    />
  );
}
