import { DateTime } from 'luxon';
import { useState } from 'react';
import { getTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { ClockingField } from '@/ui/controls/ClockingField';
import { DatePicker } from '@/ui/controls/DatePicker';

/** Every time of day exists on it, which the night of a clock change cannot say. */
const ordinaryDay = DateTime.local(2025, 1, 15);

interface Props {
  title: string;
  label?: string;
  /** From which the picker starts. */
  minutes: number;
  is24Hour?: boolean;
  onPick: (minutes: number) => void;
}

/** Hours and minutes as a clock on the wall shows them, wherever that wall is. */
export function TimeOfDayTile({ title, label, minutes, is24Hour = true, onPick }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  return (
    <>
      <ClockingField title={title} label={label} onPress={() => setIsPicking(true)} />
      <DatePicker
        mode="time"
        is24Hour={is24Hour}
        locale={is24Hour ? 'en_GB' : undefined}
        date={setTimeOfDay(ordinaryDay, minutes).toJSDate()}
        isVisible={isPicking}
        onConfirm={(date) => {
          close();
          onPick(getTimeOfDay(DateTime.fromJSDate(date)));
        }}
        onCancel={close}
      />
    </>
  );
}
