import type { DateTime } from 'luxon';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { timeZone } from '@/http/locale';
import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import { useCurrentMember } from '@/model/account/SessionContext';
import { type ExpenseBody, expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import type { Expense, ExpenseType } from '@/model/scheduling/expense/Expense';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { decide } from '@/ui/form/decide';
import { isSameText } from '@/ui/form/isSameText';
import { useChange } from '@/ui/form/useChange';
import { useCreate } from '@/ui/form/useCreate';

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
  /** Others may have chosen one that the form does not know. */
  formerTypeId = '',
): ExpenseBody => ({
  amount: amount ?? 0,
  day,
  month,
  year,
  memberId,
  typeId: type?._id ?? formerTypeId,
  note: description,
  timeZone: timeZone(),
});

/** The form of an expense that the service knows. */
export const readExpense = (
  { typeId, dateTime, amount, note }: Expense,
  types: readonly ExpenseType[],
): ExpenseFormValues => ({
  type: types.find(({ _id }) => _id === typeId),
  date: dateTime,
  amount: amount ?? 0,
  description: note ?? '',
  files: [],
});

const told = ['amount', 'day', 'month', 'year', 'typeId'] as const;

/** The member's hours are listed with what they have spent. */
const listKeys = [keyOf(expenseEndpoints.getList), keyOf(timesheetEndpoints.getGrouped)];

/** Files an expense. */
export function useCreateExpense(onDone: () => void) {
  const { getList, create, deleteExpense } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  return useCreate<ExpenseFormValues, Expense>({
    load: () => getList(memberId),
    isFrom(expense, values) {
      const body = toBody(values, memberId);
      return (
        told.every((name) => expense[name] === body[name]) && isSameText(expense.note, body.note)
      );
    },
    async write(values, [made]) {
      // With its files it can only be sent anew.
      if (made) await deleteExpense(made._id);
      await create(toBody(values, memberId), values.files);
    },
    invalidates: listKeys,
    onDone,
  });
}

/** Changes an expense, or takes it back. */
export function useChangeExpense(
  expenseId: string,
  types: readonly ExpenseType[],
  onSaved: () => void,
  onRemoved: () => void,
) {
  const { deleteExpense, get, update } = useExpensesApi();
  const { _id: memberId = '' } = useCurrentMember() ?? {};
  const invalidates = [...listKeys, keyOf(expenseEndpoints.get, expenseId)];
  const removing = useWrite({
    write: (shown: ExpenseFormValues) =>
      decide<ExpenseFormValues, ExpenseFormValues, unknown>({
        shown,
        load: async () => readExpense(await get(expenseId), types),
        read: (values) => values,
        isDone: (values) => !values,
        send: () => deleteExpense(expenseId),
      }),
    mayRepeat: true,
    invalidates: listKeys,
    invalidatesOnFailure: invalidates,
    onDone: onRemoved,
  });
  return {
    save: useChange({
      load: () => get(expenseId),
      read: (expense) => readExpense(expense, types),
      texts: ['description'],
      send: (values, { typeId }) => update(expenseId, toBody(values, memberId, typeId), []),
      invalidates,
      onDone: onSaved,
    }),
    isRemoving: removing.isRunning,
    async remove(shown: ExpenseFormValues) {
      const failure = await removing.run(shown);
      // The form goes on with what it knows: whoever opens it anew sees what others have done.
      if (failure instanceof ChangedByOthersError) onRemoved();
    },
  };
}
