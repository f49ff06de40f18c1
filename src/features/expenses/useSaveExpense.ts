import type { DateTime } from 'luxon';
import { useRef } from 'react';
import { keyOf } from '@/http/reading';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { isGone } from '@/http/isGone';
import { timeZone } from '@/http/locale';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ExpenseBody } from '@/model/scheduling/expense/endpoints';
import type { Expense, ExpenseType } from '@/model/scheduling/expense/Expense';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';
import type { PickedFile } from '@/platform/filePicker';
import { useWrite } from '@/http/useWrite';
import { mergeFields } from '@/ui/form/mergeFields';
import { useCreateOnce } from '@/ui/form/useCreateOnce';
import { useMemberExpenses } from './useMemberExpenses';

export type ExpenseFormValues = {
  type?: ExpenseType;
  date: DateTime;
  /** Nothing while what is typed holds no number. */
  amount: number | null;
  description: string;
  /** Those that are sent with a new expense. */
  files: readonly PickedFile[];
};

const toBody = (
  { type, date: { day, month, year }, amount, description }: ExpenseFormValues,
  memberId: string,
): ExpenseBody => ({
  amount: amount ?? 0,
  day,
  month,
  year,
  memberId,
  typeId: type?._id ?? '',
  note: description,
  timeZone: timeZone(),
});

const told = ['amount', 'day', 'month', 'year', 'typeId'] as const;

const isFor = (expense: Expense, body: ExpenseBody): boolean =>
  told.every((name) => expense[name] === body[name]) && (expense.note ?? '') === body.note;

/** The member's hours are listed with what they have spent. */
const listKeys = [keyOf(expenseEndpoints.getList), keyOf(timesheetEndpoints.getGrouped)];

/** Files an expense, once also when the answer is lost on the way. */
export function useCreateExpense(onDone: () => void) {
  const { create, deleteExpense, getList } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  const { expenses } = useMemberExpenses();
  /** Those that were there before. */
  const others = useRef<readonly Expense[]>([]);

  async function send(values: ExpenseFormValues) {
    await create(toBody(values, memberId), values.files);
    return undefined;
  }
  return useCreateOnce<ExpenseFormValues, Expense>({
    async create(values) {
      others.current = expenses ?? (await getList(memberId));
      return send(values);
    },
    async find(values) {
      const body = toBody(values, memberId);
      return (await getList(memberId)).find(
        (expense) => isFor(expense, body) && !others.current.some(({ _id }) => _id === expense._id),
      );
    },
    // With its files it can only be sent anew.
    async change(created, values) {
      await deleteExpense(created._id);
      return send(values);
    },
    invalidates: listKeys,
    onDone,
  });
}

/** Changes an expense that the service knows, as it was `shown` when the form opened, or takes it back. */
export function useChangeExpense(shown: Expense, onSaved: () => void, onRemoved: () => void) {
  const expenseId = shown._id;
  const { deleteExpense, get, update } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  return {
    save: useWrite({
      async write(values: ExpenseFormValues) {
        const wanted = toBody(values, memberId);
        const now = await get(expenseId);
        const body = mergeFields({
          wanted,
          shown,
          now,
          read: ({ amount, day, month, year, typeId, note = '' }) => ({
            ...wanted,
            amount,
            day,
            month,
            year,
            typeId,
            note,
          }),
          inseparable: ['day', 'month', 'year'],
        });
        if (body && !isFor(now, body)) await update(expenseId, body, []);
      },
      invalidates: [...listKeys, keyOf(expenseEndpoints.get, expenseId)],
      onDone: onSaved,
    }),
    remove: useWrite<[], unknown>({
      write: () => deleteExpense(expenseId),
      findAnswer: () => isGone(get(expenseId)),
      invalidates: listKeys,
      onDone: onRemoved,
    }),
  };
}
