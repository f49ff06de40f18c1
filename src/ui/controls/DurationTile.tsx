import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { minutesToDuration } from '@/model/time/instants';
import { BottomSheet } from '../overlay/BottomSheet';
import { OptionList } from '../selection/OptionList';
import { PickerActions } from '../selection/PickerActions';
import { PickerColumns } from '../selection/PickerColumns';
import { ValueTile } from './ValueTile';

interface Props {
  title: string;
  minutes: number;
  onChange: (minutes: number) => void;
}

/** Any duration below a day. */
export function DurationTile({ title, minutes, onChange }: Props) {
  const { formatDuration } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <ValueTile
        title={title}
        label={formatDuration(minutesToDuration(minutes))}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheet visible={isOpen} title={title} onDismiss={close} hasList>
        <HoursAndMinutes
          minutes={minutes}
          onSelect={(picked) => {
            onChange(picked);
            close();
          }}
          onCancel={close}
        />
      </BottomSheet>
    </>
  );
}

const upTo = (end: number) => Array.from({ length: end }, (_, number) => number);
const HOURS = upTo(24);
const MINUTES = upTo(60);

interface ChoiceProps {
  minutes: number;
  onSelect: (minutes: number) => void;
  onCancel: () => void;
}

function HoursAndMinutes({ minutes, onSelect, onCancel }: ChoiceProps) {
  const { t } = useTranslation();
  const [picked, setPicked] = useState(minutes);
  const rest = picked % 60;
  const hours = (picked - rest) / 60;
  return (
    <>
      <PickerColumns>
        <OptionList
          kind="radio"
          options={HOURS}
          label={(count) => t('formats.date.hours', { count })}
          isMarked={(hour) => hour === hours}
          onPress={(hour) => setPicked(hour * 60 + rest)}
        />
        <OptionList
          kind="radio"
          options={MINUTES}
          label={(count) => t('formats.date.minutes', { count })}
          isMarked={(minute) => minute === rest}
          onPress={(minute) => setPicked(hours * 60 + minute)}
        />
      </PickerColumns>
      <PickerActions onCancel={onCancel} onSelect={() => onSelect(picked)} />
    </>
  );
}
