import { useState } from 'react';
import { EditDialog, EditForm, type Editing } from '@/ui/overlay/EditDialog';
import { NumberStepper } from './NumberStepper';
import type { Limits } from './stepNumber';

interface Props extends Editing<number>, Limits {
  title: string;
}

export const EditHoursDialog = (props: Props) => (
  <EditDialog {...props}>
    <HoursForm {...props} />
  </EditDialog>
);

function HoursForm({ initialValue, minValue, maxValue, isBusy, onEditValue, onDismiss }: Props) {
  const [chosen, setChosen] = useState<number>();
  const value = chosen ?? initialValue ?? 0;
  // Where nobody has set a limit it shows 0: saved, that would allow no work at all.
  const save = () => (value || initialValue ? onEditValue(value) : onDismiss());
  return (
    <EditForm isBusy={isBusy} onSave={save} onDismiss={onDismiss}>
      <NumberStepper
        {...{ minValue, maxValue }}
        value={value}
        disabled={isBusy}
        onValueChanged={setChosen}
      />
    </EditForm>
  );
}
