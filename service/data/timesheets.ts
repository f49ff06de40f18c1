import type { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { type Expense, ExpenseStatus } from '@/model/scheduling/expense/Expense';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { type OvertimeEntry, OvertimeEntryStatus } from '@/model/scheduling/premium/OvertimeEntry';
import { OvertimeCalculation, OvertimeTimeFrame } from '@/model/scheduling/premium/OvertimeRule';
import type {
  TimesheetByDay,
  TimesheetByPeriod,
  TimesheetByWeek,
} from '@/model/scheduling/timesheet/TimesheetByPeriod';
import type { TimesheetPeriod } from '@/model/scheduling/timesheet/TimesheetPeriod';
import { HOUR } from '../frame/durations';
import { atCompany, weekOf } from './calendar';
import { expensesOf } from './expenses';
import { type Leave, leaveOf } from './leave';
import { payOf, toCents, wageOf } from './pay';
import type { Workplace } from './perCompany';
import { selectShifts } from './shifts/selectShifts';
import type { Shift } from './shifts/Shift';
import { showShift } from './shifts/showShifts';
import { sumHours } from './shifts/workingHours';
import { sideListsFor } from './sideLists';
import type { Viewer } from './Viewer';

const PERIODS = 5;
const WEEKLY_HOURS = 40;
const OVERTIME_FACTOR = 1.5;

const sum = <T>(items: T[], valueOf: (item: T) => number) =>
  Math.round(items.reduce((total, item) => total + valueOf(item), 0) * 100) / 100;

/** Two weeks each, the last being the one that runs. */
export function payPeriodsOf({ world, company }: Workplace): Json<TimesheetPeriod>[] {
  const current = weekOf(company, world.now());
  return Array.from({ length: PERIODS }, (_, index) => {
    const start = current.minus({ weeks: 2 * (PERIODS - 1 - index) });
    return {
      startDate: start.toMillis(),
      endDate: start.plus({ weeks: 2 }).toMillis() - 1,
    };
  });
}

/** The shifts of a week with what each earned; what goes beyond 40 hours is overtime. */
function payWeek(shifts: Shift[], viewer: Viewer) {
  let hoursSoFar = 0;
  return shifts.map((shift) => {
    const { hours, wage, premiums, premiumsPaidAmount } = payOf(shift, viewer);
    const overtimeHours = Math.max(0, hours - Math.max(0, WEEKLY_HOURS - hoursSoFar));
    hoursSoFar += hours;
    const regularHours = hours - overtimeHours;
    return {
      shift,
      premiumsPaidAmount,
      row: {
        ...showShift(shift, viewer),
        premiums,
        regularHours,
        overtimeHours,
        regularPaidAmount: toCents(regularHours * wage),
        overtimePaidAmount: toCents(overtimeHours * wage * OVERTIME_FACTOR),
      },
    };
  });
}

type Paid = ReturnType<typeof payWeek>[number];

const totalsOf = (
  paid: Paid[],
  expenses: Json<Expense>[],
  overtimeEntries: Json<OvertimeEntry>[] = [],
) => {
  const given = sum(overtimeEntries, ({ adHoc, paidAmount = 0 }) => (adHoc ? paidAmount : 0));
  const expensesPaidAmount = sum(expenses, ({ amount }) => amount);
  const regularHours = sum(paid, ({ row }) => row.regularHours);
  const overtimeHours = sum(paid, ({ row }) => row.overtimeHours);
  const premiumsPaidAmount = sum(paid, (one) => one.premiumsPaidAmount);
  const wages = sum(paid, ({ row }) => row.regularPaidAmount + row.overtimePaidAmount);
  return {
    plannedHours: sumHours(paid.map(({ shift }) => shift)),
    workedHours: regularHours + overtimeHours,
    regularHours,
    overtimeHours,
    premiumsPaidAmount,
    expensesPaidAmount,
    paidAmount: sum([wages, premiumsPaidAmount, expensesPaidAmount, given], (amount) => amount),
  };
};

/** A member's timesheet for a pay period, week by week and day by day. */
export function timesheetOf(
  member: Json<Member>,
  { fromDate, toDate }: { fromDate: number; toDate: number },
  viewer: Viewer,
): Json<TimesheetByPeriod> {
  const { company } = viewer;
  const memberId = member._id;
  const shifts = selectShifts(viewer, { fromDate, toDate }, { forMemberIds: [memberId] }).filter(
    (shift) =>
      !shift.isDraft && !shift.isCancelled && shift.startsAt >= fromDate && shift.startsAt < toDate,
  );
  const expenses = expensesOf(viewer).expenses.filter(
    (expense) => expense.memberId === memberId && expense.status !== ExpenseStatus.DECLINED,
  );
  const expensesOn = ({ year, month, day }: DateTime) =>
    expenses.filter((one) => one.year === year && one.month === month && one.day === day);

  const weeks: Record<string, Json<TimesheetByWeek>> = {};
  const everything: { paid: Paid[]; spent: Json<Expense>[] } = { paid: [], spent: [] };
  for (
    let start = weekOf(company, fromDate);
    start.toMillis() < toDate;
    start = start.plus({ weeks: 1 })
  ) {
    const end = start.plus({ weeks: 1 });
    const paid = payWeek(
      shifts.filter(({ startsAt }) => startsAt >= start.toMillis() && startsAt < end.toMillis()),
      viewer,
    );
    const days: Record<string, Json<TimesheetByDay>> = {};
    for (let day = start; day < end; day = day.plus({ days: 1 })) {
      const ofDay = paid.filter(({ shift }) =>
        atCompany(company, shift.startsAt).hasSame(day, 'day'),
      );
      const spent = expensesOn(day);
      everything.spent.push(...spent);
      days[day.toMillis()] = {
        to: day.endOf('day').toMillis(),
        events: ofDay.map(({ row }) => row),
        expenses: spent,
        ...totalsOf(ofDay, spent),
      };
    }
    everything.paid.push(...paid);
    const overtimeEntries = overtimeOf(paid, start, end);
    weeks[start.toMillis()] = {
      from: start.toMillis(),
      to: end.toMillis() - 1,
      days,
      overtimeEntries,
      isValidated: isValidated(paid),
      ...totalsOf(
        paid,
        Object.values(days).flatMap((day) => day.expenses ?? []),
        overtimeEntries,
      ),
    };
  }

  const leaveRequests = leaveOf(viewer).requests.filter(
    (leave) =>
      leave.memberId === memberId &&
      leave.approbation === LeaveRequestApprobation.APPROVED &&
      leave.from < toDate &&
      leave.to > fromDate,
  );
  const overtimeEntries = Object.values(weeks).flatMap((week) => week.overtimeEntries ?? []);
  const timesheet = {
    weeks,
    leaveRequests,
    overtimeEntries,
    marketEvents: [],
    isValidated: isValidated(everything.paid),
    ...totalsOf(everything.paid, everything.spent, overtimeEntries),
    ...leaveTotalsOf(leaveRequests, wageOf(memberId, viewer)),
  };
  return { ...timesheet, ...sideListsFor(timesheet, viewer) };
}

const isValidated = (paid: Paid[]) =>
  paid.length > 0 &&
  paid.every(({ shift }) => shift.clocking?.status === EventClockingStatus.VALIDATED);

/** What goes beyond the week's hours, and what a manager gives for a week of inventory. */
function overtimeOf(paid: Paid[], start: DateTime, end: DateTime): Json<OvertimeEntry>[] {
  const entry = {
    from: start.toMillis(),
    to: end.toMillis() - 1,
    timeFrame: OvertimeTimeFrame.WEEKLY,
    status: OvertimeEntryStatus.ACTIVE,
  };
  const hours = sum(paid, ({ row }) => row.overtimeHours);
  const isInventory = paid.some(({ row }) => row.regularHours) && start.weekNumber % 4 === 0;
  return [
    ...(hours
      ? [
          {
            ...entry,
            overtime: hours * HOUR,
            calculationType: OvertimeCalculation.HOURLY_MULTIPLIER,
            calculationAmount: OVERTIME_FACTOR,
            paidAmount: sum(paid, ({ row }) => row.overtimePaidAmount),
          },
        ]
      : []),
    ...(isInventory
      ? [
          {
            ...entry,
            adHoc: true,
            note: 'Inventory',
            overtime: 0,
            calculationType: OvertimeCalculation.AMOUNT,
            calculationAmount: 40,
            paidAmount: 40,
          },
        ]
      : []),
  ];
}

/** Vacation counts in days, sick leave in hours. */
function leaveTotalsOf(leave: Leave[], wage: number) {
  const taken = (typeId: string) =>
    sum(
      leave.filter((one) => one.typeId === typeId),
      ({ hoursToWithdraw = 0 }) => hoursToWithdraw,
    );
  const [leaveRequestsDays, leaveRequestsHours] = [taken('vacation'), taken('sick')];
  const leaveRequestsPaidAmount = (leaveRequestsDays * 8 + leaveRequestsHours) * wage;
  return { leaveRequestsDays, leaveRequestsHours, leaveRequestsPaidAmount };
}
