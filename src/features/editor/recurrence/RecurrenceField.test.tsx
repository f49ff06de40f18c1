import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { startI18n } from '@/i18n/i18n';
import { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { createFormStore } from '@/ui/form/formStore';
import type { EventForm } from '../values/EventManageFormValues';
import { RecurrenceField } from './RecurrenceField';

jest.mock('@react-native-community/datetimepicker', () => ({}));

beforeAll(() => startI18n('en'));

it.each([
  ['BYDAY=WE;UNTIL=20270405T235959Z', true],
  ['BYDAY=WE;COUNT=5', true],
  ['BYDAY=WE;INTERVAL=2', false],
  // The shift has gone to another day.
  ['BYDAY=TU', false],
])('leaves a series as it is that says what is chosen: %s, %j', (parts, isSame) => {
  const rrule = RRuleExtended.fromString(`FREQ=WEEKLY;${parts}`);
  const startsAt = DateTime.fromISO('2027-01-13T09:00', { zone: 'America/Toronto' });
  const form = createFormStore({ initialValues: { startsAt, rrule }, onSubmit: () => undefined });
  render(<RecurrenceField form={form as unknown as EventForm} />);
  fireEvent.press(screen.getByText('Repeat'));
  fireEvent.press(screen.getByText('Weekly on Wednesday'));
  const { values } = form.getState();
  expect(values.rrule === rrule).toBe(isSame);
  expect(values.rrule.toString()).toContain('BYDAY=WE');
});

it.each([
  ['UNTIL=20270405T235959Z', 'Daily'],
  ['UNTIL=20270405T235959Z', 'Does not repeat'],
  ['COUNT=5', 'Daily'],
])('has the rule of the series again, once another one is set back: %s, %s', (end, other) => {
  const rrule = RRuleExtended.fromString(`FREQ=WEEKLY;BYDAY=WE;${end}`);
  const startsAt = DateTime.fromISO('2027-01-13T09:00', { zone: 'America/Toronto' });
  const form = createFormStore({ initialValues: { startsAt, rrule }, onSubmit: () => undefined });
  render(<RecurrenceField form={form as unknown as EventForm} />);
  for (const repetition of [other, 'Weekly on Wednesday']) {
    fireEvent.press(screen.getByText('Repeat'));
    fireEvent.press(screen.getByRole('radio', { name: repetition }));
    expect(form.getState().values.rrule === rrule).toBe(repetition !== other);
  }
});

it('gives a new series the length that is chosen, though its moved start comes near to it', () => {
  const rrule = RRuleExtended.fromString('FREQ=WEEKLY;BYDAY=WE;UNTIL=20270312T235959Z');
  const startsAt = DateTime.fromISO('2027-01-13T09:00', { zone: 'America/Toronto' });
  const initialValues = { startsAt, rrule: null as RRuleExtended | null };
  const form = createFormStore({ initialValues, onSubmit: () => undefined });
  form.setFieldValue('rrule', rrule);
  render(<RecurrenceField form={form as unknown as EventForm} />);
  fireEvent.press(screen.getByText('1 month'));
  fireEvent.press(screen.getByRole('radio', { name: '1 month' }));
  expect(form.getState().values.rrule?.toString()).toContain('UNTIL=20270213');
});
