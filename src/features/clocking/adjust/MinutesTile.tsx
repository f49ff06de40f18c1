import { useState } from 'react';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { minutesToDuration } from '@/model/time/instants';
import { ClockingField } from '@/ui/controls/ClockingField';
import { ChoiceSheet } from '@/ui/overlay/ChoiceSheet';

interface Props {
  title: string;
  /** That of the sheet. */
  sheetTitle?: string;
  minutes: number;
  choices: readonly number[];
  onChange: (minutes: number) => void;
}

/** A length out of those that the company knows. */
export function MinutesTile({ title, sheetTitle = title, minutes, choices, onChange }: Props) {
  const { formatDuration } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const write = (length: number) => formatDuration(minutesToDuration(length));
  return (
    <>
      <ClockingField title={title} label={write(minutes)} onPress={() => setIsOpen(true)} />
      <ChoiceSheet
        visible={isOpen}
        title={sheetTitle}
        options={choices}
        label={write}
        isMarked={(length) => length === minutes}
        onChoose={onChange}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
