import { DateTime } from 'luxon';
import { useState } from 'react';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { minutesToDuration } from '@/model/time/instants';
import { getTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { ClockingField } from '@/ui/controls/ClockingField';
import { DatePicker } from '@/ui/controls/DatePicker';

/** Every time of day exists on it, which the night of a clock change cannot say. */
const ordinaryDay = DateTime.local(2025, 1, 15);

interface Props {
  title: string;
  minutes: number;
  onChange: (minutes: number) => void;
}

/** Hours and minutes, picked as a time of day. */
export function DurationTile({ title, minutes, onChange }: Props) {
  const { formatDuration } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  return (
    <>
      <ClockingField
        title={title}
        label={formatDuration(minutesToDuration(minutes))}
        onPress={() => setIsPicking(true)}
      />
      <DatePicker
        mode="time"
        is24Hour
        locale="en_GB"
        date={setTimeOfDay(ordinaryDay, minutes).toJSDate()}
        isVisible={isPicking}
        onConfirm={(date) => {
          close();
          onChange(getTimeOfDay(DateTime.fromJSDate(date)));
        }}
        onCancel={close}
      />
    </>
  );
}
