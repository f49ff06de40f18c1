import type { Read } from '@/http/useRead';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { useFormValue } from '@/ui/form/useForm';
import type { EventForm } from '../values/EventManageFormValues';
import { FieldRow } from '@/ui/form/FieldRow';

interface Props<Option> {
  form: EventForm;
  name: 'teamId' | 'skillId' | 'locationId' | 'subLocationId';
  icon: string;
  title: string;
  placeholder: string;
  options: readonly Option[];
  /** Where the options come from, if they were not there with the form. */
  read?: Read<unknown>;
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
  read,
  label,
  former,
  disabled,
  searchable = true,
  onChoose,
}: Props<Option>) {
  const chosenId = useFormValue(form, name);
  const isChosen = ({ _id }: Option) => _id === chosenId;
  const chosen = options.find(isChosen) ?? (former && isChosen(former) ? former : undefined);
  return (
    <FieldRow form={form} name={name} icon={icon}>
      <ChoiceTile
        hasArrow
        title={title}
        label={chosen && label(chosen)}
        describe={label}
        isMarked={isChosen}
        {...{ placeholder, options, read, disabled, searchable, onChoose }}
      />
    </FieldRow>
  );
}
