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
  return (
    <EditForm isBusy={isBusy} onSave={() => onEditValue(value)} onDismiss={onDismiss}>
      <NumberStepper
        {...{ minValue, maxValue }}
        value={value}
        disabled={isBusy}
        onValueChanged={setChosen}
      />
    </EditForm>
  );
}
