import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { MemberInfoAddress } from '@/model/organisation/members/MemberInfo';
import { Button } from '@/ui/Button';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';

interface Props {
  visible: boolean;
  title: string;
  initialValue?: MemberInfoAddress;
  isBusy: boolean;
  onEditValue: (address: MemberInfoAddress) => unknown;
  onDismiss: () => void;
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

export const EditAddressDialog = ({ visible, title, ...form }: Props) => (
  <FormDialog
    isVisible={visible}
    title={title}
    onBackdropPress={form.isBusy ? undefined : form.onDismiss}
  >
    <AddressForm {...form} />
  </FormDialog>
);

function AddressForm({
  initialValue,
  isBusy,
  onEditValue,
  onDismiss,
}: Omit<Props, 'visible' | 'title'>) {
  const { t } = useTranslation();
  const [inputs] = useState(() => addressLines.map(() => createRef<TextInput>()));
  const form = useForm({
    initialValues: Object.fromEntries(
      addressLines.map((line) => [line, initialValue?.[line] ?? '']),
    ) as Required<MemberInfoAddress>,
    onSubmit: onEditValue,
  });
  return (
    <>
      <FormDialogContent>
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
                  editable: !isBusy,
                }}
              />
            </FormField>
          ))}
        </Form>
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isBusy} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button color="primary" loading={isBusy} onPress={form.submitForm}>
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
