import { useState } from 'react';
import type { WeekDayAvailabilityDay } from '@/model/scheduling/availability/WeekDayAvailability';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { ValueRow } from '@/ui/layout/ValueRow';
import { getFormattedWeekDayAvailabilityDay } from '../display/availabilityTexts';
import { DayAvailabilityLabel } from '../display/DayAvailabilityLabel';
import { DayAvailabilityBottomSheet } from './DayAvailabilityBottomSheet';
import { switchDay } from './editWeeks';

interface Props {
  dayAvailability: WeekDayAvailabilityDay;
  usualFrame: TimeFrame;
  /** Receives the day as it becomes, and others that are to be like it. */
  onChange: (days: WeekDayAvailabilityDay[]) => void;
}

/** A day of the week: whether the member can work then, and behind the row, when. */
export function AvailabilityDayRow({ dayAvailability, usualFrame, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const title = getFormattedWeekDayAvailabilityDay(dayAvailability);
  const { isOn } = dayAvailability;
  const close = () => setIsOpen(false);
  return (
    <>
      <ValueRow
        start={
          <LabeledSwitch
            label={title}
            fullWidth={false}
            value={isOn}
            onValueChange={(next) => onChange([switchDay(dayAvailability, next)])}
          />
        }
        title={title}
        value={<DayAvailabilityLabel dayAvailability={dayAvailability} />}
        onPress={isOn ? () => setIsOpen(true) : undefined}
      />
      <DayAvailabilityBottomSheet
        visible={isOpen}
        dayAvailability={dayAvailability}
        usualFrame={usualFrame}
        onSave={(days) => {
          onChange(days);
          close();
        }}
        onClose={close}
      />
    </>
  );
}
