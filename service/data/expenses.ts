import type { Json } from '@/http/Json';
import { type Expense, ExpenseStatus, type ExpenseType } from '@/model/scheduling/expense/Expense';
import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany } from './perCompany';

const types: ExpenseType[] = [
  { _id: 'taxi', names: { en: 'Taxi', fr: 'Taxi', es: 'Taxi' } },
  { _id: 'mileage', names: { en: 'Mileage', fr: 'Kilométrage', es: 'Kilometraje' } },
  { _id: 'uniform', names: { en: 'Uniform', fr: 'Uniforme', es: 'Uniforme' } },
  { _id: 'supplies', names: { en: 'Supplies', fr: 'Fournitures', es: 'Suministros' } },
];

/** Nobody can choose it any more; what was filed under it stays there. */
export const deletedTypeId = 'taxi';

const { APPROVED, DECLINED, PAID, PENDING } = ExpenseStatus;

type Entry = [
  person: string,
  daysAgo: number,
  typeId: string,
  amount: number,
  status: ExpenseStatus,
  note: string,
  fileName?: string,
];

const entries: Entry[] = [
  ['liam', 1, 'supplies', 23.4, PENDING, 'Oat milk, the delivery was short', 'receipt.jpg'],
  ['liam', 8, 'uniform', 64.99, APPROVED, 'Black shoes', 'shoes.pdf'],
  ['liam', 19, 'supplies', 12.75, PAID, 'Receipt rolls'],
  ['liam', 22, 'taxi', 31, DECLINED, 'Home after the late delivery'],
  ['jean-philippe', 3, 'mileage', 48.2, APPROVED, 'Livraisons à Laval'],
  ['jean-philippe', 17, 'mileage', 39.6, PAID, 'Livraisons à Longueuil'],
  ['sofia', 5, 'supplies', 18.3, PENDING, 'Servilletas para el quiosco', 'recibo.jpg'],
];

export const expensesOf = perCompany(({ world, company }) => {
  const today = atCompany(company, world.now());
  const expenses = entries.map(
    ([person, days, typeId, amount, status, note, fileName], index): Json<Expense> => {
      const { year, month, day } = today.minus({ days });
      return {
        _id: `expense-${index + 1}`,
        memberId: memberIdOf(person),
        typeId,
        type: types.find(({ _id }) => _id === typeId),
        amount,
        year,
        month,
        day,
        note,
        status,
        attachments: fileName ? [{ fileName, fullPath: `expenses/${index + 1}/${fileName}` }] : [],
      };
    },
  );
  return { types, expenses: isBakery(company) ? expenses : [] };
});
