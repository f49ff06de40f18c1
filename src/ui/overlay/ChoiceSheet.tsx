import { useState } from 'react';
import type { Read } from '@/http/useRead';
import { NotLoaded } from '../display/NotLoaded';
import { OptionList, type OptionListProps } from '../selection/OptionList';
import { BottomSheet } from './BottomSheet';

interface Props<Option> extends OptionListProps<Option> {
  visible: boolean;
  title?: string;
  /** A press on an option; the sheet asks to be hidden right after it. */
  onChoose: (option: Option) => void;
  onDismiss: () => void;
  /** Where the options come from; until they are there, the sheet says why. */
  read?: Pick<Read<unknown>, 'data' | 'error' | 'refresh'>;
}

/** One of several options, chosen with one press. */
export function ChoiceSheet<Option>({
  visible,
  title,
  onChoose,
  onDismiss,
  read,
  ...list
}: Props<Option>) {
  // Whoever opens it again goes on from there.
  const search = useState('');
  const choose = (option: Option) => {
    onChoose(option);
    onDismiss();
  };
  return (
    <BottomSheet visible={visible} title={title} onDismiss={onDismiss} hasList>
      {read && !read.data ? (
        <NotLoaded {...read} />
      ) : (
        <OptionList {...list} kind="radio" search={search} onPress={choose} />
      )}
    </BottomSheet>
  );
}
