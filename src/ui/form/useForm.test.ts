import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { errorAt, shownError } from './fieldError';
import { useForm } from './useForm';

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
  const { result, rerender } = renderHook(
    (props: { initialValues: Values }) =>
      useForm({ ...props, validate, onSubmit, enableReinitialize: true }),
    { initialProps: { initialValues } },
  );
  return { result, onSubmit, receive: (next: Values) => rerender({ initialValues: next }) };
}

it('has errors from the first change on, and shows them where the user has been', () => {
  const { result } = setUp();
  expect(result.current).toMatchObject({ isValid: true, dirty: false });

  act(() => result.current.setFieldValue('address.city', 'Lévis'));
  expect(result.current.values.address).toEqual({ city: 'Lévis', line: '' });
  expect(result.current).toMatchObject({ isValid: false, dirty: true });
  expect(errorAt(result.current.errors, 'address.line')).toBe('Where?');
  expect(shownError(result.current, 'address.line')).toBeUndefined();

  act(() => result.current.setFieldTouched('address.line'));
  expect(shownError(result.current, 'address.line')).toBe('Where?');
  expect(shownError(result.current, 'email')).toBeUndefined();

  act(() => result.current.setFieldValue('address.city', 'Laval'));
  expect(result.current.dirty).toBe(false);
});

it('refuses a submit with errors and then shows them all', async () => {
  const { result, onSubmit } = setUp();
  await act(() => result.current.submitForm());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(result.current.refusals).toBe(1);

  // Leaving one field must not hide the error of its neighbour.
  act(() => result.current.setFieldTouched('address.city'));
  expect(shownError(result.current, 'address.line')).toBe('Where?');
  expect(shownError(result.current, 'email')).toBe('Needed');
});

it('sends a change made in the same press, and only once while it runs', async () => {
  let finish = () => {};
  const { result, onSubmit } = setUp(
    { ...start, email: 'a@b.co' },
    jest.fn(() => new Promise<void>((resolve) => (finish = resolve))),
  );
  await act(async () => {
    const form = result.current;
    form.setFieldValue('address.line', '1 Main St');
    void form.submitForm();
    void form.submitForm();
  });
  expect(result.current.isSubmitting).toBe(true);
  await act(async () => finish());
  expect(result.current.isSubmitting).toBe(false);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit).toHaveBeenCalledWith(
    expect.objectContaining({ address: { city: 'Laval', line: '1 Main St' } }),
  );
});

it('takes over new data, but for what the user has changed', () => {
  const { result, receive } = setUp();
  act(() => result.current.setFieldValue('email', 'typed@b.co'));
  // A refetch that brings the same: new objects, equal by value.
  receive({ ...start, address: { ...start.address }, startsAt: start.startsAt.plus(0) });
  expect(result.current.initialValues).toBe(start);

  const later = start.startsAt.plus({ hours: 1 });
  receive({ ...start, email: 'stored@b.co', startsAt: later });
  expect(result.current.values).toMatchObject({ email: 'typed@b.co', startsAt: later });

  receive({ ...start, email: 'typed@b.co', startsAt: later });
  expect(result.current.dirty).toBe(false);
});
