import { type ComponentProps, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { NotLoaded } from '../display/NotLoaded';
import { isSameValue } from '../form/isSameValue';
import { BottomSheet } from '../overlay/BottomSheet';
import type { ChoiceSheet } from '../overlay/ChoiceSheet';
import { useIsHeld } from '../overlay/useIsHeld';
import { OptionList, type OptionListProps } from './OptionList';
import { PickerActions } from './PickerActions';

interface Props<Option>
  extends
    Omit<OptionListProps<Option>, 'isMarked'>,
    Pick<ComponentProps<typeof ChoiceSheet>, 'read'> {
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
  /** Ticks that nobody has confirmed or cancelled wait for the next time, until the choice itself changes. */
  keepsTicks?: boolean;
  onDismiss: () => void;
}

/** Several of the options, ticked one by one and confirmed together. */
export function TickSheet<Option>({
  visible,
  title,
  selected = [],
  keepsTicks = false,
  read,
  onTick,
  ...rest
}: Props<Option>) {
  const [waiting, setWaiting] = useState<Record<'chosen' | 'ticks', readonly Option[]>>();
  const search = useState('');
  const isWaiting = keepsTicks && waiting && isSameValue(waiting.chosen, selected);
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onDismiss={useIsHeld(rest.isSaving) ? undefined : rest.onDismiss}
      hasList
    >
      {read && !read.data ? (
        <NotLoaded {...read} />
      ) : (
        <Ticking
          {...rest}
          search={search}
          selected={isWaiting ? waiting.ticks : selected}
          onTick={(ticks) => {
            setWaiting({ chosen: selected, ticks });
            onTick?.(ticks);
          }}
          onDecide={() => setWaiting(undefined)}
        />
      )}
    </BottomSheet>
  );
}

interface TickingProps<Option> extends Omit<
  Props<Option>,
  'visible' | 'title' | 'keepsTicks' | 'read'
> {
  search: [text: string, onChange: (text: string) => void];
  selected: readonly Option[];
  onTick: (ticks: Option[]) => void;
  /** Hears of both buttons; a press beside the sheet may have been an accident. */
  onDecide: () => void;
}

function Ticking<Option>({
  selected,
  isSame = Object.is,
  valueChanged,
  isSaving,
  isDisabled,
  onTick,
  onDecide,
  onDismiss,
  ...list
}: TickingProps<Option>) {
  const { t } = useTranslation();
  const [ticks, setTicks] = useState([...selected]);

  const toggle = (option: Option) => {
    const others = ticks.filter((tick) => !isSame(tick, option));
    const next = others.length < ticks.length ? others : [...ticks, option];
    setTicks(next);
    onTick(next);
  };
  return (
    <>
      <OptionList
        {...list}
        kind="checkbox"
        isMarked={(option) => ticks.some((tick) => isSame(tick, option))}
        isDisabled={isSaving ? () => true : isDisabled}
        onPress={toggle}
      />
      <PickerActions
        label={isSaving === undefined ? undefined : t('save')}
        loading={isSaving}
        onCancel={() => {
          onDecide();
          onDismiss();
        }}
        onSelect={() => {
          onDecide();
          valueChanged(ticks);
          if (isSaving === undefined) onDismiss();
        }}
      />
    </>
  );
}
