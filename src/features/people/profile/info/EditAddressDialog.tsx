import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { MemberInfoAddress } from '@/model/organisation/members/MemberInfo';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { EditDialog, EditForm, type Editing } from '@/ui/overlay/EditDialog';

interface Props extends Editing<MemberInfoAddress> {
  title: string;
}

/** In the order in which they are written. */
export const addressLines = [
  'line1',
  'line2',
  'city',
  'state',
  'postalCode',
  'country',
] as const satisfies (keyof MemberInfoAddress)[];

const labels = {
  line1: 'settings:addressLine1',
  line2: 'settings:addressLine2',
  city: 'settings:city',
  state: 'settings:state',
  postalCode: 'settings:postalCode',
  country: 'settings:country',
} as const;

export const EditAddressDialog = (props: Props) => (
  <EditDialog {...props}>
    <AddressForm {...props} />
  </EditDialog>
);

function AddressForm({ initialValue, isBusy, onEditValue, onDismiss }: Props) {
  const { t } = useTranslation();
  const [inputs] = useState(() => addressLines.map(() => createRef<TextInput>()));
  const form = useForm({
    initialValues: Object.fromEntries(
      addressLines.map((line) => [line, initialValue?.[line] ?? '']),
    ) as Required<MemberInfoAddress>,
    onSubmit: onEditValue,
  });
  return (
    <EditForm isBusy={isBusy} onSave={form.submitForm} onDismiss={onDismiss}>
      <Form onSubmit={form.submitForm}>
        {addressLines.map((line, place) => (
          <FormField key={line} form={form} name={line}>
            <TextField
              textAffix={t(labels[line])}
              inputRef={inputs[place]}
              nextTextField={inputs[place + 1]}
              extraProps={{
                autoFocus: place === 0,
                autoComplete: line === 'postalCode' ? 'postal-code' : 'off',
              }}
            />
          </FormField>
        ))}
      </Form>
    </EditForm>
  );
}
