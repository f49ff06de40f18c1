import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { expensesOf } from '../data/expenses';
import { payOf } from '../data/pay';
import { permit } from '../data/shifts/actionRules';
import { correctHours } from '../data/shifts/correctHours';
import { readClocking } from '../data/shifts/readClocking';
import { createTimeEntry, updateTimeEntry } from '../data/shifts/timeEntries';
import { payPeriodsOf, timesheetOf } from '../data/timesheets';
import { Viewer } from '../data/Viewer';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { premiumFields } from './shiftFields';
import { shiftIn } from './shifts';

/** What is paid: hours and expenses. */
export const time = [
  handle(timesheetEndpoints.getPeriods, (call) => payPeriodsOf(call)),
  handle(
    timesheetEndpoints.getGrouped,
    {
      body: {
        forMemberIds: ['string'],
        fromDate: 'number',
        toDate: 'number',
        withInvites: 'boolean',
        forTimesheets: 'boolean',
        includeClockingDescriptions: 'boolean',
        locale: 'string',
      },
    },
    (call) => {
      const viewer = new Viewer(call);
      return timesheetOf(found(viewer.findKnown(call.params.memberId)), call.body, viewer);
    },
  ),

  handle(
    clockingEndpoints.createTimeEntry,
    {
      body: {
        memberId: 'string',
        startsAt: 'number',
        endsAt: 'number',
        skillId: 'string',
        teamId: 'string',
        'locationId?': 'string',
        'subLocationId?': 'string',
        note: 'string',
        settings: { breakPeriodInM: 'number' },
      },
    },
    (call) => createTimeEntry(call.body, new Viewer(call)),
  ),
  handle(
    clockingEndpoints.updateTimeEntry,
    {
      body: {
        breakPeriodInM: 'number',
        extraPaidTimeInM: 'number',
        inAt: 'number',
        'outAt?': 'number',
        inNote: 'string',
        outNote: 'string',
      },
    },
    (call) => {
      const viewer = new Viewer(call);
      updateTimeEntry(shiftIn(call, viewer), call.body, viewer);
    },
  ),
  handle(
    clockingEndpoints.normalize,
    {
      body: {
        dryRun: 'boolean',
        'startsAt?': 'number',
        'endsAt?': 'number',
        'breakPeriodInM?': 'number',
        'paidBreaksInM?': 'number',
        'extraPaidTimeInM?': 'number',
        'premiums?': [premiumFields],
      },
    },
    (call) => {
      const viewer = new Viewer(call);
      const { dryRun, ...correction } = call.body;
      const shift = shiftIn(call, viewer);
      permit(EventActionCode.EDIT_EVENT, shift, viewer);
      const corrected = correctHours(shift, correction, viewer);
      if (!dryRun) Object.assign(shift, corrected);
      const { premiums } = payOf(corrected, viewer);
      return { ...readClocking(corrected, viewer.now), premiums };
    },
  ),

  handle(
    expenseEndpoints.getList,
    { body: { forMemberIds: ['string'], sort: { date: oneOf(-1) } } },
    (call) => {
      const viewer = new Viewer(call);
      const known = call.body.forMemberIds.filter((id) => viewer.findKnown(id));
      const dateOf = ({ year, month, day }: { year: number; month: number; day: number }) =>
        Date.UTC(year, month - 1, day);
      return expensesOf(call)
        .expenses.filter(({ memberId }) => known.includes(memberId))
        .sort((a, b) => dateOf(b) - dateOf(a));
    },
  ),
  handle(expenseEndpoints.get, (call) => {
    const expense = expensesOf(call).expenses.find(({ _id }) => _id === call.params.expenseId);
    return found(new Viewer(call).findKnown(expense?.memberId) && expense);
  }),
  handle(
    expenseEndpoints.getTypes,
    { query: { 'withDeleted?': 'boolean', 'memberId?': 'string' } },
    (call) => ({ expenseTypes: expensesOf(call).types }),
  ),
];
