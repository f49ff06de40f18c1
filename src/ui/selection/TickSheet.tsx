import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet } from '../overlay/BottomSheet';
import { OptionList, type OptionListProps } from './OptionList';
import { PickerActions } from './PickerActions';

interface Props<Option> extends Omit<OptionListProps<Option>, 'isMarked'> {
  visible: boolean;
  title: string;
  selected?: readonly Option[];
  /** For options that may be other objects each time. */
  isSame?: (a: Option, b: Option) => boolean;
  valueChanged: (options: Option[]) => void;
  /** Given, the choice is saved at once: the sheet waits for that, and its owner closes it. */
  isSaving?: boolean;
  /** Hears of each tick before the choice is made. */
  onTick?: (ticks: Option[]) => void;
  /** Hears of "Cancel" before the sheet closes; a press beside it may have been an accident. */
  onCancel?: () => void;
  onDismiss: () => void;
}

/** Several of the options, ticked one by one and confirmed together. */
export const TickSheet = <Option,>({ visible, title, ...rest }: Props<Option>) => (
  <BottomSheet
    visible={visible}
    title={title}
    onDismiss={rest.isSaving ? undefined : rest.onDismiss}
    hasList
  >
    <Ticking {...rest} />
  </BottomSheet>
);

function Ticking<Option>({
  selected = [],
  isSame = Object.is,
  valueChanged,
  isSaving,
  onTick,
  onCancel,
  onDismiss,
  ...list
}: Omit<Props<Option>, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [ticks, setTicks] = useState([...selected]);

  const toggle = (option: Option) => {
    const others = ticks.filter((tick) => !isSame(tick, option));
    const next = others.length < ticks.length ? others : [...ticks, option];
    setTicks(next);
    onTick?.(next);
  };
  return (
    <>
      <OptionList
        {...list}
        kind="checkbox"
        isMarked={(option) => ticks.some((tick) => isSame(tick, option))}
        isDisabled={isSaving ? () => true : undefined}
        onPress={toggle}
      />
      <PickerActions
        label={isSaving === undefined ? undefined : t('save')}
        loading={isSaving}
        onCancel={() => {
          onCancel?.();
          onDismiss();
        }}
        onSelect={() => {
          valueChanged(ticks);
          if (isSaving === undefined) onDismiss();
        }}
      />
    </>
  );
}
