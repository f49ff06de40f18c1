/*
 * Renders the table from a sparse clocking answer, full of nulls and gaps, and checks that the
 * worked time still shows.
 */
import { render, screen } from '@testing-library/react-native';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { GetClockingResponse } from '@/model/scheduling/clocking/GetClockingResponse';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { TimesheetTable } from './TimesheetTable';

beforeAll(() => startI18n('en'));

it('shows a shift in progress of which the service knows little', () => {
  // The table calls map on breaksTaken without a null check, so the test also depends on what
  // deserialize makes of a null or missing list.
  const clocking = deserialize(GetClockingResponse, {
    workedHours: { in: { at: 5 }, out: null, total: null },
    breaks: { breaksTaken: null, total: null },
    paidBreaks: {},
    preparationTime: { total: null },
    premiums: null,
  });
  render(<TimesheetTable event={deserialize(ScheduleEvent, {})} clocking={clocking} />);
  expect(screen.getByText('Worked time')).toBeOnTheScreen();
  // The start, 5, is written as a time and the missing total as nothing, so the single dash is the
  // absent end.
  expect(screen.getAllByText('-')).toHaveLength(1);
});
