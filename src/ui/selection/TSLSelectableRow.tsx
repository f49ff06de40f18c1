import type { ReactNode } from 'react';
import { Choice } from '../controls/Choice';

interface Props<Item> {
  item: Item;
  isSelected: boolean;
  onSelect: (item: Item) => void;
  children: ReactNode;
}

export const TSLSelectableRow = <Item,>({ item, isSelected, onSelect, children }: Props<Item>) => (
  <Choice
    kind="checkbox"
    status={isSelected ? 'checked' : 'unchecked'}
    onPress={() => onSelect(item)}
  >
    {children}
  </Choice>
);
