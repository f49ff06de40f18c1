/*
 * Renders a request for 9 June 2025, 8:00 to 12:00, with one or both ends whole. The text folds
 * into a single date just when both are; otherwise the end that is not whole shows its hour.
 */
import { render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestDatesText } from './LeaveRequestDatesText';

it.each([
  [true, true, 'June 9, 2025'],
  [true, false, 'from June 9, 2025 to Jun 9, 2025, 12:00'],
  [false, true, 'from Jun 9, 2025, 8:00 to June 9, 2025'],
])('a day that is whole at its start: %s, at its end: %s', (fromAllDay, toAllDay, expected) => {
  const at = (hour: number) => DateTime.local(2025, 6, 9, hour).toMillis();
  const leaveRequest = deserialize(LeaveRequest, { from: at(8), to: at(12), fromAllDay, toAllDay });
  render(<LeaveRequestDatesText leaveRequest={leaveRequest} />);
  expect(screen.getByText(expected)).toBeTruthy();
});
