import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { expensesOf } from '../data/expenses';
import { payPeriodsOf, timesheetOf } from '../data/timesheets';
import { Viewer } from '../data/Viewer';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';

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
