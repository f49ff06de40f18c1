import { useState } from 'react';
import { SelectField } from '@/ui/controls/SelectField';
import { useFormValue } from '@/ui/form/useForm';
import { ChoiceSheet } from '@/ui/overlay/ChoiceSheet';
import type { EventForm } from '../values/EventManageFormValues';
import { FieldRow } from './FieldRow';

interface Props<Option> {
  form: EventForm;
  name: 'teamId' | 'skillId' | 'locationId' | 'subLocationId';
  icon: string;
  title: string;
  placeholder: string;
  options: readonly Option[];
  label: (option: Option) => string;
  /** The chosen one where it is not among the options any more. */
  former?: Option;
  disabled?: boolean;
  searchable?: boolean;
  onChoose: (option: Option) => void;
}

/** One of the records that a shift refers to. */
export function ChoiceField<Option extends { _id: string }>({
  form,
  name,
  icon,
  title,
  placeholder,
  options,
  label,
  former,
  disabled,
  searchable = true,
  onChoose,
}: Props<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const chosenId = useFormValue(form, name);
  const isChosen = ({ _id }: Option) => _id === chosenId;
  const chosen = options.find(isChosen) ?? (former && isChosen(former) ? former : undefined);
  return (
    <>
      <FieldRow form={form} name={name} icon={icon}>
        <SelectField
          title={title}
          label={(chosen && label(chosen)) || placeholder}
          disabled={disabled}
          onPress={() => setIsOpen(true)}
        />
      </FieldRow>
      <ChoiceSheet
        visible={isOpen}
        title={title}
        options={options}
        label={label}
        isMarked={isChosen}
        searchable={searchable}
        onChoose={onChoose}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
