import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { ValueTile } from '@/ui/controls/ValueTile';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { OptionList } from '@/ui/selection/OptionList';
import { PickerActions } from '@/ui/selection/PickerActions';

const CYCLES = [1, 2, 3, 4];

interface Props {
  /** How many weeks repeat. */
  count: number;
  onChange: (count: number) => void;
}

/** After how many weeks the first one comes again. Fewer of them drop hours, so that a press alone does not choose. */
export function CycleTile({ count, onChange }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const title = t('availability:repeatsEvery');
  const close = () => setIsOpen(false);
  return (
    <>
      <ValueTile
        title={title}
        label={t('availability:recurrence', { count })}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheet visible={isOpen} title={title} onDismiss={close} hasList>
        <Cycles
          count={count}
          onSelect={(picked) => {
            if (picked !== count) onChange(picked);
            close();
          }}
          onCancel={close}
        />
      </BottomSheet>
    </>
  );
}

interface CyclesProps {
  count: number;
  onSelect: (count: number) => void;
  onCancel: () => void;
}

function Cycles({ count, onSelect, onCancel }: CyclesProps) {
  const { t } = useTranslation();
  const [picked, setPicked] = useState(count);
  return (
    <>
      <OptionList
        kind="radio"
        options={CYCLES}
        label={(option) => t('availability:recurrence', { count: option })}
        isMarked={(option) => option === picked}
        onPress={setPicked}
      />
      <PickerActions onCancel={onCancel} onSelect={() => onSelect(picked)} />
    </>
  );
}
