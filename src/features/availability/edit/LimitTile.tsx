import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { ValueTile } from '@/ui/controls/ValueTile';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { OptionList } from '@/ui/selection/OptionList';
import { PickerActions } from '@/ui/selection/PickerActions';
import { PickerColumns } from '@/ui/selection/PickerColumns';
import { type AvailabilityLimit, useLimitText } from '../availabilityLimits';
import { QUARTERS, splitHours } from './splitHours';

interface Props {
  limit: AvailabilityLimit;
  /** Null while there is none. */
  value: number | null;
  onChange: (value: number | null) => void;
}

const upTo = (max: number) => [null, ...Array.from({ length: max + 1 }, (_, number) => number)];

/** How much somebody would like to work at most, or at least. */
export function LimitTile({ limit, value, onChange }: Props) {
  const { t } = useTranslation();
  const writeLimit = useLimitText();
  const [isOpen, setIsOpen] = useState(false);
  const title = t(limit.title);
  const text = writeLimit(limit, value);
  const shown = value === null ? { placeholder: text } : { label: text };
  const close = () => setIsOpen(false);
  if (!limit.inHours)
    return (
      <ChoiceTile
        title={title}
        {...shown}
        options={upTo(limit.max)}
        describe={(option) => writeLimit(limit, option)}
        isMarked={(option) => option === value}
        onChoose={onChange}
      />
    );
  return (
    <>
      <ValueTile title={title} {...shown} onPress={() => setIsOpen(true)} />
      <BottomSheet visible={isOpen} title={title} onDismiss={close} hasList>
        <Hours
          max={limit.max}
          value={value}
          onSelect={(hours) => {
            onChange(hours);
            close();
          }}
          onCancel={close}
        />
      </BottomSheet>
    </>
  );
}

interface HoursProps {
  max: number;
  value: number | null;
  onSelect: (value: number | null) => void;
  onCancel: () => void;
}

function Hours({ max, value, onSelect, onCancel }: HoursProps) {
  const { t, i18n } = useTranslation();
  const [picked, setPicked] = useState(() =>
    value === null ? { hours: null, quarter: 0 } : splitHours(value),
  );
  const { hours, quarter } = picked;
  const hasQuarters = hours !== null && hours < max;
  return (
    <>
      <PickerColumns>
        <OptionList
          kind="radio"
          options={upTo(max)}
          label={(option) => (option === null ? t('notDefined') : String(option))}
          isMarked={(option) => option === hours}
          onPress={(option) => setPicked({ hours: option, quarter: option === max ? 0 : quarter })}
        />
        {hasQuarters && (
          <OptionList
            kind="radio"
            options={QUARTERS}
            label={(option) => i18n.writeNumber(option)}
            isMarked={(option) => option === quarter}
            onPress={(option) => setPicked({ hours, quarter: option })}
          />
        )}
      </PickerColumns>
      <PickerActions
        onCancel={onCancel}
        onSelect={() => onSelect(hasQuarters ? hours + quarter : hours)}
      />
    </>
  );
}
