import { DateTime } from 'luxon';
import { useState } from 'react';
import { keyOf } from '@/http/reading';
import { useOpenedAt } from '@/http/useOpenedAt';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Expense, ExpenseType } from '@/model/scheduling/expense/Expense';
import { useExpensesApi } from '@/model/scheduling/expense/ExpensesApi';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { wallClockIn } from '@/model/time/wallClock';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { AttachmentsField } from '@/ui/files/AttachmentsField';
import { useStoredFile } from '@/ui/files/useStoredFile';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { ExpenseForm } from './ExpenseForm';
import { useExpenseTypes } from './useExpenseTypes';
import { readExpense, useChangeExpense, useCreateExpense } from './useSaveExpense';

interface Props {
  /** Without an expense it files a new one. */
  route: { params?: { expenseId?: string } };
}

export default function ExpenseFormScreen({ route: { params } }: Props) {
  return params?.expenseId ? <StoredExpense expenseId={params.expenseId} /> : <NewExpense />;
}

function NewExpense() {
  const { expenseTypes, read } = useExpenseTypes();
  const { run, isRunning } = useCreateExpense(useCloseSaved());
  const [date] = useState(() => wallClockIn(DateTime.local(), 'utc'));
  if (!expenseTypes) return <NotLoaded {...read} />;
  return (
    <ExpenseForm
      initialValues={{ type: undefined, date, amount: 0, description: '', files: [] }}
      expenseTypes={expenseTypes}
      isBusy={isRunning}
      onSubmit={run}
    />
  );
}

function StoredExpense({ expenseId }: { expenseId: string }) {
  const { t } = useTranslation();
  const { get } = useExpensesApi();
  const openedAt = useOpenedAt();
  const { data: expense, ...read } = useRead({
    queryKey: keyOf(expenseEndpoints.get, expenseId),
    queryFn: () => get(expenseId),
  });
  const offered = useExpenseTypes();
  const all = useExpenseTypes(true);
  const failed = [read, offered.read, all.read].find(({ error }) => error);
  return (
    <>
      <NavigationOptions navigationOptions={{ title: t('expenses:create.detailTitle') }} />
      {expense && read.answeredAt >= openedAt && offered.expenseTypes && all.expenseTypes ? (
        <EditExpense
          expense={expense}
          expenseTypes={all.expenseTypes.filter(
            ({ _id }) =>
              _id === expense.typeId || offered.expenseTypes?.some((type) => type._id === _id),
          )}
        />
      ) : (
        <NotLoaded {...failed} leadsBack={failed === read} />
      )}
    </>
  );
}

interface EditProps {
  expense: Expense;
  /** Those of today, and the expense's own. */
  expenseTypes: readonly ExpenseType[];
}

function EditExpense({ expense, expenseTypes }: EditProps) {
  const { t } = useTranslation();
  const shown = readExpense(expense, expenseTypes);
  const { save, remove, isRemoving } = useChangeExpense(
    expense._id,
    expenseTypes,
    useCloseSaved(),
    useCloseScreen(),
  );
  const { run: openFile } = useStoredFile();
  const isBusy = save.isRunning || isRemoving;
  return (
    <ExpenseForm
      initialValues={shown}
      expenseTypes={expenseTypes}
      isBusy={isBusy}
      onSubmit={save.run}
      headerButton={
        <IconButton
          icon="material-community/delete-outline"
          label={t('common:delete')}
          color={theme.colors.white}
          disabled={isBusy}
          onPress={() => void remove(shown)}
        />
      }
      storedFiles={
        <AttachmentsField
          placeholder={t('expenses:create.files')}
          selectedFiles={
            expense.attachments?.map(({ fileName, fullPath }) => ({
              name: fileName,
              uri: fullPath,
              type: '',
            })) ?? []
          }
          onOpenFile={({ uri }) => void openFile(uri)}
          emptyText={t('expenses:create.noFiles')}
        />
      }
    />
  );
}
