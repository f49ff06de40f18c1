/** A pay period. */
export class TimesheetPeriod {
  startDate!: number;
  endDate!: number;
}
