import { useState } from 'react';
import { BottomSheet } from '../overlay/BottomSheet';
import { ChoiceSheet } from '../overlay/ChoiceSheet';
import { OptionList, type OptionListProps } from './OptionList';
import { PickerActions } from './PickerActions';

export interface PickerProps<Item> {
  visible: boolean;
  selected?: readonly Item[];
  multiple?: boolean;
  /** Receives a list, also for a single choice. */
  valueChanged: (items: Item[]) => void;
  onDismiss: () => void;
}

type Options<Item> = Pick<OptionListProps<Item>, 'options' | 'label' | 'note'>;

interface Props<Item> extends PickerProps<Item>, Options<Item> {
  title: string;
  /** For a single choice only. */
  isDisabled?: (item: Item) => boolean;
  /** Hears of each tick before the choice is made. */
  onTick?: (ticks: Item[]) => void;
}

/** Offers records to search and choose from: one with a press, or several with boxes. */
export function PickerSheet<Item extends { _id: string }>({
  visible,
  title,
  multiple = false,
  selected,
  valueChanged,
  onDismiss,
  isDisabled,
  onTick,
  ...options
}: Props<Item>) {
  if (!multiple)
    return (
      <ChoiceSheet
        {...options}
        {...{ visible, title, isDisabled, onDismiss }}
        isMarked={({ _id }) => _id === selected?.[0]?._id}
        searchable
        onChoose={(item) => valueChanged([item])}
      />
    );
  return (
    <BottomSheet {...{ visible, title, onDismiss }} hasList>
      <Ticking {...options} {...{ selected, valueChanged, onDismiss, onTick }} />
    </BottomSheet>
  );
}

function Ticking<Item extends { _id: string }>({
  selected = [],
  valueChanged,
  onDismiss,
  onTick,
  ...options
}: Omit<Props<Item>, 'visible' | 'title' | 'multiple' | 'isDisabled'>) {
  const [ticks, setTicks] = useState([...selected]);
  const isTicked = ({ _id }: Item) => ticks.some((tick) => tick._id === _id);

  const toggle = (item: Item) => {
    const next = isTicked(item) ? ticks.filter(({ _id }) => _id !== item._id) : [...ticks, item];
    setTicks(next);
    onTick?.(next);
  };
  return (
    <>
      <OptionList {...options} kind="checkbox" isMarked={isTicked} searchable onPress={toggle} />
      <PickerActions
        onCancel={onDismiss}
        onSelect={() => {
          valueChanged(ticks);
          onDismiss();
        }}
      />
    </>
  );
}
