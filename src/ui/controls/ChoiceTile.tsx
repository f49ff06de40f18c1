import { useState } from 'react';
import { ChoiceSheet } from '../overlay/ChoiceSheet';
import type { OptionListProps } from '../selection/OptionList';
import { ClockingField } from './ClockingField';
import { SelectField } from './SelectField';
import type { ValueTileProps } from './ValueTile';

interface Props<Option>
  extends Omit<ValueTileProps, 'onPress'>, Pick<OptionListProps<Option>, 'options' | 'isMarked'> {
  title: string;
  /** Of the sheet, where it differs. */
  sheetTitle?: string;
  describe: (option: Option) => string;
  onChoose: (option: Option) => void;
  /** Draws an arrow that says so. */
  hasArrow?: boolean;
}

/** A tile with a value, and the sheet from which another one is chosen. */
export function ChoiceTile<Option>({
  options,
  describe,
  isMarked,
  onChoose,
  sheetTitle,
  hasArrow = false,
  ...tile
}: Props<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);
  return (
    <>
      {hasArrow ? (
        <SelectField {...tile} lines={3} onPress={open} />
      ) : (
        <ClockingField {...tile} onPress={open} />
      )}
      <ChoiceSheet
        visible={isOpen}
        title={sheetTitle ?? tile.title}
        label={describe}
        {...{ options, isMarked, onChoose }}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
