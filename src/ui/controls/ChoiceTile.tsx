import { type ComponentProps, useState } from 'react';
import { ChoiceSheet } from '../overlay/ChoiceSheet';
import type { OptionListProps } from '../selection/OptionList';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props<Option>
  extends
    Pick<ValueTileProps, 'label' | 'placeholder' | 'disabled'>,
    Pick<OptionListProps<Option>, 'options' | 'isMarked' | 'picture' | 'searchable'>,
    Pick<ComponentProps<typeof ChoiceSheet>, 'read'> {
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
  picture,
  searchable,
  read,
  onChoose,
  sheetTitle,
  hasArrow = false,
  ...tile
}: Props<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);
  return (
    <>
      <ValueTile
        {...tile}
        arrow={hasArrow ? 'down' : undefined}
        lines={hasArrow ? 3 : undefined}
        onPress={open}
      />
      <ChoiceSheet
        visible={isOpen}
        title={sheetTitle ?? tile.title}
        label={describe}
        {...{ options, isMarked, picture, searchable, read, onChoose }}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
