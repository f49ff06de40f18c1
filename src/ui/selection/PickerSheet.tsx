import type { ComponentProps } from 'react';
import { ChoiceSheet } from '../overlay/ChoiceSheet';
import type { OptionListProps } from './OptionList';
import { TickSheet } from './TickSheet';

export interface PickerProps<Item> extends Pick<ComponentProps<typeof ChoiceSheet>, 'read'> {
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
    <TickSheet
      {...options}
      {...{ visible, title, selected, valueChanged, onTick, onDismiss }}
      isSame={(a, b) => a._id === b._id}
      searchable
    />
  );
}
