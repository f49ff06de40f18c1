import { ExpensesModalRoute, type ExpensesParams } from '@/routes/people';
import { NotBuiltYet } from '@/ui/display/NotBuiltYet';
import { createModalNavigator } from '@/ui/header/createModalNavigator';

export default createModalNavigator<ExpensesParams, ExpensesModalRoute.Expenses>(
  ExpensesModalRoute.Expenses,
  NotBuiltYet,
  'expenses:create.addTitle',
);
