import { ExpensesModalRoute, type ExpensesParams } from '@/routes/people';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import ExpenseFormScreen from './ExpenseFormScreen';

export default createModalNavigator<ExpensesParams, ExpensesModalRoute.Expenses>(
  ExpensesModalRoute.Expenses,
  ExpenseFormScreen,
  'expenses:create.addTitle',
);
