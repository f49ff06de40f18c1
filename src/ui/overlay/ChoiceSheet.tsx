import { OptionList, type OptionListProps } from '../selection/OptionList';
import { BottomSheet } from './BottomSheet';

interface Props<Option> extends OptionListProps<Option> {
  visible: boolean;
  title?: string;
  /** A press on an option; the sheet asks to be hidden right after it. */
  onChoose: (option: Option) => void;
  onDismiss: () => void;
}

/** One of several options, chosen with one press. */
export function ChoiceSheet<Option>({
  visible,
  title,
  onChoose,
  onDismiss,
  ...list
}: Props<Option>) {
  const choose = (option: Option) => {
    onChoose(option);
    onDismiss();
  };
  return (
    <BottomSheet visible={visible} title={title} onDismiss={onDismiss} hasList>
      <OptionList {...list} kind="radio" onPress={choose} />
    </BottomSheet>
  );
}
