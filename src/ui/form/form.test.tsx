import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { Text, TextInput } from 'react-native';
import { startI18n } from '@/i18n/i18n';
import { FormDialog, FormDialogContent } from '../overlay/FormDialog';
import { useField } from './FieldContext';
import { Form } from './Form';
import { FormField } from './FormField';
import type { FormStore } from './formStore';
import { KeyboardAwareScrollViewContext } from './KeyboardAwareScrollViewContext';
import { LabelledTextInput } from './LabelledTextInput';
import { PasswordField } from './PasswordField';
import { useForm, useFormValue } from './useForm';
import { useForms } from './useForms';

type Values = { name: string; note: string };

/** Hands out the form, which stays the same. */
function Sample({ children }: { children: (form: FormStore<Values>) => ReactNode }) {
  const form = useForm({
    initialValues: { name: '', note: '' },
    validate: ({ name }) => ({ name: name ? undefined : 'Who?' }),
    onSubmit: () => undefined,
  });
  return children(form);
}

beforeAll(() => startI18n('en'));

it('binds an input to its value, and shows an error once the field was left', () => {
  let form: FormStore<Values> | undefined;
  render(
    <Sample>
      {(current) => {
        form = current;
        return (
          <FormField form={current} name="name">
            <LabelledTextInput textAffix="Name" extraProps={{ autoCapitalize: 'words' }} />
          </FormField>
        );
      }}
    </Sample>,
  );
  const input = screen.getByLabelText('Name');
  expect(input).toHaveProp('autoCapitalize', 'none');
  fireEvent.changeText(input, 'A');
  expect(form?.getState().values.name).toBe('A');
  fireEvent.changeText(input, '');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent(input, 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Who?');
  act(() => form?.resetForm());
  expect(screen.queryByRole('alert')).toBeNull();
});

it('draws one field for a keystroke, and what follows its value', () => {
  const drawn: string[] = [];
  const names = Array.from({ length: 40 }, (_, index) => `field${index}`);

  function Input({ name }: { name: string }) {
    drawn.push(name);
    const { value, onChange } = useField<string>();
    return <TextInput aria-label={name} value={value} onChangeText={onChange} />;
  }
  function Greeting({ form }: { form: FormStore<Record<string, string>> }) {
    drawn.push('greeting');
    return <Text>Hello {useFormValue(form, 'field7')}</Text>;
  }
  function LongForm() {
    drawn.push('form');
    const form = useForm<Record<string, string>>({
      initialValues: Object.fromEntries(names.map((name) => [name, ''])),
      validate: (values) => ({ field3: values.field7 ? undefined : { line: 'Unseen' } }),
      onSubmit: () => undefined,
    });
    return (
      <>
        {names.map((name) => (
          <FormField key={name} form={form} name={name}>
            <Input name={name} />
          </FormField>
        ))}
        <Greeting form={form} />
      </>
    );
  }

  render(<LongForm />);
  const type = (name: string) => {
    drawn.length = 0;
    fireEvent.changeText(screen.getByLabelText(name), 'A');
    return drawn;
  };
  expect(type('field12')).toEqual(['field12']);
  expect(type('field7')).toEqual(['field7', 'greeting']);
  expect(screen.getByText('Hello A')).toBeVisible();
});

it('brings the fields with errors into view when a submit is refused', async () => {
  const scrollIntoView = jest.fn();
  let form: FormStore<Values> | undefined;
  render(
    <KeyboardAwareScrollViewContext value={{ scrollIntoView }}>
      <Sample>
        {(current) => {
          form = current;
          return (['note', 'name'] as const).map((field) => (
            <FormField key={field} form={current} name={field}>
              <LabelledTextInput textAffix={field} />
            </FormField>
          ));
        }}
      </Sample>
    </KeyboardAwareScrollViewContext>,
  );
  expect(scrollIntoView).not.toHaveBeenCalled();
  await act(async () => form?.submitForm());
  await act(async () => form?.submitForm());
  expect(scrollIntoView).toHaveBeenCalledTimes(2);
  // Typing scrolls nowhere, though the error still shows.
  act(() => form?.setFieldValue('note', 'A'));
  expect(scrollIntoView).toHaveBeenCalledTimes(2);
});

it('leaves the page behind a dialog where it is', async () => {
  const scrollIntoView = jest.fn();
  let form: FormStore<Values> | undefined;
  render(
    <KeyboardAwareScrollViewContext value={{ scrollIntoView }}>
      <Sample>
        {(current) => {
          form = current;
          return (
            <FormDialog isVisible>
              <FormDialogContent>
                <FormField form={current} name="name">
                  <LabelledTextInput textAffix="Name" />
                </FormField>
              </FormDialogContent>
            </FormDialog>
          );
        }}
      </Sample>
    </KeyboardAwareScrollViewContext>,
  );
  await act(async () => form?.submitForm());
  expect(screen.getByRole('alert')).toHaveTextContent('Who?');
  expect(scrollIntoView).not.toHaveBeenCalled();
});

it('lets nobody type while it is sent', async () => {
  let answer: () => void = () => undefined;
  function Note() {
    const form = useForm({
      initialValues: { note: '' },
      onSubmit: () => new Promise<void>((resolve) => (answer = resolve)),
    });
    return (
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="note">
          <LabelledTextInput textAffix="Note" />
        </FormField>
      </Form>
    );
  }
  render(<Note />);
  const note = () => screen.getByLabelText('Note');
  fireEvent(note(), 'submitEditing');
  expect(note()).toHaveProp('editable', false);
  await act(async () => answer());
  expect(note()).not.toHaveProp('editable', false);
});

it('leads from field to field with the return key, and submits from the last one', () => {
  const submit = jest.fn();
  const next = createRef<TextInput>();
  render(
    <Form onSubmit={submit}>
      <LabelledTextInput textAffix="Name" nextTextField={next} />
      <PasswordField textAffix="Password" ref={next} />
      <FormDialog isVisible>
        <LabelledTextInput textAffix="Reason" />
      </FormDialog>
    </Form>,
  );
  const focus = jest.spyOn(next.current as TextInput, 'focus');
  fireEvent(screen.getByLabelText('Reason'), 'submitEditing');
  fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  expect(focus).toHaveBeenCalledTimes(1);
  expect(submit).not.toHaveBeenCalled();
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(submit).toHaveBeenCalledTimes(1);
});

it('hides a password until asked', () => {
  render(<PasswordField textAffix="Password" value="secret" />);
  const input = screen.getByLabelText('Password');
  expect(input).toHaveProp('secureTextEntry', true);
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input).toHaveProp('secureTextEntry', false);
  fireEvent.press(screen.getByRole('button', { name: 'Hide' }));
  expect(input).toHaveProp('secureTextEntry', true);

  screen.rerender(
    <PasswordField textAffix="New password" extraProps={{ autoComplete: 'new-password' }} />,
  );
  expect(screen.getByRole('button')).toHaveAccessibleName('Show password: New password');
});

it('words errors from what they tell', () => {
  const { validatorsBuilder } = useForms();
  const message = (errors: object) => validatorsBuilder.getErrorMessage({ ...errors });
  expect(message({ min: { min: 1, allowEqual: false } })).toBe(
    'The field must contain a value that exceeds the minimum of 1.',
  );
  expect(message({ maxFileSize: { size: 5 * 1024 * 1024 } })).toBe(
    'The file size must be less than 5MB.',
  );
  expect(message({ fileExtension: { allowedExtensions: 'jpg, png' } })).toBe(
    'The file must be of a valid type (jpg, png).',
  );
});
