import { DateTime } from 'luxon';
import { HttpError } from '@/http/HttpError';
import { shownError } from './fieldError';
import { createFormStore } from './formStore';

const start = {
  email: '',
  address: { city: 'Laval', line: '' },
  startsAt: DateTime.fromISO('2025-10-14T09:00Z'),
};
type Values = typeof start;

const validate = ({ email, address }: Values) => ({
  email: email ? undefined : 'Needed',
  address: address.line ? undefined : { line: 'Where?' },
});

function setUp(initialValues = start, onSubmit: (values: Values) => unknown = jest.fn()) {
  const options = { initialValues, validate, onSubmit };
  const form = createFormStore(options);
  return {
    form,
    onSubmit,
    shown: (path: string) => shownError(form.getState(), path) || undefined,
    receive: (next: Values) => form.setOptions({ ...options, initialValues: next }),
  };
}

it('has errors from the first change on, and shows them where the user has been', () => {
  const { form, shown } = setUp();
  expect(form.getState()).toMatchObject({ isValid: true, dirty: false });

  form.setFieldValue('address.city', 'Lévis');
  expect(form.getState()).toMatchObject({
    values: { address: { city: 'Lévis', line: '' } },
    errors: { address: { line: 'Where?' } },
    isValid: false,
    dirty: true,
  });
  expect(shown('address.line')).toBeUndefined();

  form.setFieldTouched('address.line');
  expect(shown('address.line')).toBe('Where?');
  expect(shown('email')).toBeUndefined();

  form.setFieldValue('address.city', 'Laval');
  expect(form.getState().dirty).toBe(false);
});

it('refuses a submit with errors and then shows them all, until it is reset', async () => {
  const { form, onSubmit, shown } = setUp();
  form.setFieldValue('address.city', 'Lévis');
  await form.submitForm();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(form.getState().refusals).toBe(1);

  // Leaving one field must not hide the error of its neighbour.
  form.setFieldTouched('address.city');
  expect(shown('address.line')).toBe('Where?');
  expect(shown('email')).toBe('Needed');

  form.resetForm();
  expect(form.getState()).toMatchObject({ values: start, isValid: true, dirty: false });
  expect(shown('email')).toBeUndefined();
});

it('sends a change made in the same press, and only once while it runs', async () => {
  let finish = () => {};
  const { form, onSubmit } = setUp(
    { ...start, email: 'a@b.co' },
    jest.fn(() => new Promise<void>((resolve) => (finish = resolve))),
  );
  form.setFieldValue('address.line', '1 Main St');
  const sent = form.submitForm();
  void form.submitForm();
  expect(form.getState().isSubmitting).toBe(true);
  finish();
  await sent;
  expect(form.getState().isSubmitting).toBe(false);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ address: { city: 'Laval', line: '1 Main St' } }),
    expect.anything(),
  );
});

it('shows what the service says about a value, as long as that value stands', async () => {
  const refusal = new HttpError('Taken', 409, { message: 'Taken', field: 'address.line' });
  const { form, shown } = setUp(
    { ...start, email: 'a@b.co', address: { city: 'Laval', line: '1 Main St' } },
    () => refusal,
  );
  await form.submitForm();
  form.setFieldValue('email', 'c@d.co');
  expect(shown('address.line')).toBe('Taken');
  // Nobody is kept from trying again.
  expect(form.getState()).toMatchObject({ isValid: true, refusals: 1 });
  form.setFieldValue('address.line', '2 Main St');
  expect(shown('address.line')).toBeUndefined();
});

it('takes over new data, but for what the user has changed', () => {
  const { form, receive } = setUp();
  form.setFieldValue('email', 'typed@b.co');
  // A refetch that brings the same: new objects, equal by value.
  receive({ ...start, address: { ...start.address }, startsAt: start.startsAt.plus(0) });
  expect(form.getState().initialValues).toBe(start);

  const later = start.startsAt.plus({ hours: 1 });
  form.setFieldValue('address.line', '1 Main St');
  receive({ email: 'stored@b.co', startsAt: later, address: { city: 'Lévis', line: '' } });
  expect(form.getState().values).toEqual({
    email: 'typed@b.co',
    startsAt: later,
    address: { city: 'Lévis', line: '1 Main St' },
  });

  receive(form.getState().values);
  expect(form.getState().dirty).toBe(false);
});
