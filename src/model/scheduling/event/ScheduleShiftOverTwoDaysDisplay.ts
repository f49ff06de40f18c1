/** On which of its days a schedule lists a shift that crosses midnight. */
export enum ScheduleShiftOverTwoDaysDisplay {
  BOTH = 'BOTH',
  START = 'START',
  END = 'END',
}

/** The same choice where one of the two days has to be taken. */
export enum ShiftOverTwoDaysOption {
  INITIAL_DAY = 'INITIAL_DAY',
  NEXT_DAY = 'NEXT_DAY',
}
