import { randomUUID } from 'node:crypto';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { type ExpenseBody, expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { ExpenseStatus } from '@/model/scheduling/expense/Expense';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { deletedTypeId, expensesOf } from '../data/expenses';
import { payOf } from '../data/pay';
import { readParts } from '../data/readParts';
import { permit } from '../data/shifts/actionRules';
import { correctHours } from '../data/shifts/correctHours';
import { readClocking } from '../data/shifts/readClocking';
import { createTimeEntry, updateTimeEntry } from '../data/shifts/timeEntries';
import { payPeriodsOf, timesheetOf } from '../data/timesheets';
import type { Call } from '../frame/call';
import { checkField, type FieldOf, oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import { premiumFields } from './shiftFields';
import { shiftIn } from './shifts';

const expenseFields = {
  amount: 'number',
  day: 'number',
  month: 'number',
  year: 'number',
  memberId: 'string',
  typeId: 'string',
  note: 'string',
  timeZone: 'string',
} as const satisfies FieldOf<ExpenseBody>;

/** What is kept of an expense that somebody files or changes. */
function expenseFrom(call: Call, data: ExpenseBody) {
  found(call.viewer.findKnown(data.memberId));
  return { ...data, type: found(expensesOf(call).types.find(({ _id }) => _id === data.typeId)) };
}

function expenseIn(call: Call<{ expenseId: string }>) {
  const expense = expensesOf(call).expenses.find(({ _id }) => _id === call.params.expenseId);
  return found(call.viewer.findKnown(expense?.memberId) && expense);
}

/** What has been decided on stays as it is. */
function openExpenseIn(call: Call<{ expenseId: string }>) {
  const expense = expenseIn(call);
  if (expense.status === ExpenseStatus.APPROVED || expense.status === ExpenseStatus.PAID)
    throw new Refusal(400, {
      en: 'This expense has been approved already.',
      fr: 'Cette dépense a déjà été approuvée.',
      es: 'Este gasto ya fue aprobado.',
    });
  return expense;
}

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
    (call) =>
      timesheetOf(found(call.viewer.findKnown(call.params.memberId)), call.body, call.viewer),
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
    (call) => createTimeEntry(call.body, call.viewer),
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
    (call) => updateTimeEntry(shiftIn(call), call.body, call.viewer),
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
      const { viewer } = call;
      const { dryRun, ...correction } = call.body;
      const shift = shiftIn(call);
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
      const { viewer } = call;
      const known = call.body.forMemberIds.filter((id) => viewer.findKnown(id));
      const dateOf = ({ year, month, day }: { year: number; month: number; day: number }) =>
        Date.UTC(year, month - 1, day);
      return expensesOf(call)
        .expenses.filter(({ memberId }) => known.includes(memberId))
        .sort((a, b) => dateOf(b) - dateOf(a));
    },
  ),
  // Only lists say what the type is called.
  handle(expenseEndpoints.get, (call) => ({ ...expenseIn(call), type: undefined })),
  handle(
    expenseEndpoints.getTypes,
    { query: { 'withDeleted?': 'boolean', 'memberId?': 'string' } },
    (call) => ({
      expenseTypes: expensesOf(call).types.filter(
        ({ _id }) => call.query.withDeleted || _id !== deletedTypeId,
      ),
    }),
  ),
  handle(expenseEndpoints.create, { body: 'unknown' }, async (call) => {
    const { data, files } = await readParts<ExpenseBody>(call.world, call.body, expenseFields);
    expensesOf(call).expenses.push({
      _id: `expense-${randomUUID()}`,
      status: ExpenseStatus.PENDING,
      ...expenseFrom(call, data),
      attachments: files.map(({ name, path }) => ({ fileName: name, fullPath: path })),
    });
  }),
  handle(expenseEndpoints.update, { body: 'unknown' }, (call) => {
    // The app sends files only with a new one.
    checkField(expenseFields, call.body, 'body');
    Object.assign(openExpenseIn(call), expenseFrom(call, call.body as ExpenseBody));
  }),
  handle(expenseEndpoints.deleteExpense, (call) => {
    const { expenses } = expensesOf(call);
    expenses.splice(expenses.indexOf(openExpenseIn(call)), 1);
  }),
];
