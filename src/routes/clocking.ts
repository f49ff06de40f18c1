import type { DateTime } from 'luxon';
import type {
  ClockInResponse,
  ClockOutResponse,
} from '@/model/scheduling/clocking/ClockingResponse';
import type { Location } from '@/model/organisation/Location';
import type { DevicePosition } from '@/platform/DevicePosition';
import type { OfShift, OfTask } from './shifts';

export enum DashboardClockingRoute {
  ClockingHome = 'DashboardClockingHome',
  ClockingIrregularity = 'DashboardClockingIrregularity',
  ClockingTaskInfo = 'DashboardClockingTaskInfo',
  ClockingCustomForm = 'DashboardClockingCustomForm',
}

/** The answer to a trial punch, and the place that it was sent from. */
export type OfIrregularity = {
  dryRun: ClockInResponse | ClockOutResponse;
  geoPosition?: DevicePosition;
};

export type OfCustomForm = OfShift & {
  /** Whether the answers let the person start. */
  onFormSubmit: (hasPassed: boolean) => void;
};

export type DashboardClockingParams = {
  [DashboardClockingRoute.ClockingHome]: undefined;
  [DashboardClockingRoute.ClockingIrregularity]: OfIrregularity;
  [DashboardClockingRoute.ClockingTaskInfo]: OfTask;
  [DashboardClockingRoute.ClockingCustomForm]: OfCustomForm;
};

/** A shift that nobody has planned. */
export enum ClockingFromPunchRoute {
  FromPunch = 'ClockingFromPunch',
  Irregularity = 'ClockingIrregularity',
  CustomForm = 'ClockingCustomForm',
  OutOfZone = 'ClockingOutOfZone',
}

export type ClockingFromPunchParams = {
  [ClockingFromPunchRoute.FromPunch]: undefined;
  [ClockingFromPunchRoute.Irregularity]: OfIrregularity;
  [ClockingFromPunchRoute.CustomForm]: OfCustomForm;
  [ClockingFromPunchRoute.OutOfZone]: {
    location: Location;
    geoPosition: DevicePosition;
    onExplain: (explanation: { reason: string }) => void;
  };
};

export enum ClockingAdjustRoute {
  Adjust = 'ClockingAdjust',
}

export type ClockingAdjustParams = { [ClockingAdjustRoute.Adjust]: OfShift };

export enum TimesheetRoute {
  EditTimeEntry = 'EditTimeEntry',
  TimesheetPeriodListView = 'TimesheetPeriodListView',
  TimesheetPeriodView = 'TimesheetPeriodView',
  TimesheetWeekView = 'TimesheetWeekView',
  AddTimeEntry = 'AddTimeEntry',
  Timesheet = 'Timesheet',
}

/** The bounds of a pay period. */
type OfPeriod = { fromDate: DateTime; toDate: DateTime };

export type TimesheetParams = {
  [TimesheetRoute.TimesheetPeriodListView]: undefined;
  [TimesheetRoute.TimesheetPeriodView]: OfPeriod;
  /** `weekTs` is the week's key in its period. */
  [TimesheetRoute.TimesheetWeekView]: OfPeriod & { weekTs: string };
  /** An instant of the day that is proposed, in epoch milliseconds; today when absent. */
  [TimesheetRoute.AddTimeEntry]: { fromDate?: number } | undefined;
  [TimesheetRoute.EditTimeEntry]: OfShift & OfPeriod;
};

/** The form of a new time entry alone. */
export type AddTimeEntryParams = { [TimesheetRoute.Timesheet]: undefined };
