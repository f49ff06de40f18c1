import type { EventStats } from '@/model/scheduling/event/EventStats';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

export enum DashboardRoute {
  DashboardAdmin = 'DashboardAdmin',
  DashboardEmployee = 'DashboardEmployee',
}

export type DashboardParams = {
  [DashboardRoute.DashboardAdmin]: undefined;
  [DashboardRoute.DashboardEmployee]: undefined;
};

export enum ScheduleScreenRoute {
  DaySchedule = 'DaySchedule',
}

export type ScheduleParams = { [ScheduleScreenRoute.DaySchedule]: undefined };

export enum NotificationsScreenRoute {
  List = 'NotificationsList',
}

export type NotificationsParams = { [NotificationsScreenRoute.List]: undefined };

/** The shifts behind one figure of the dashboard. */
export enum DashboardEventListNavigatorRoute {
  List = 'DashboardEventList',
  Detail = 'DashboardEventDetail',
}

export type OfFigure = {
  filter: EventStats;
  nbOfDays?: number;
  /** Shifts with a swap open where the member has something to do. */
  swapRedirect?: boolean;
};

export type DashboardEventListParams = { [DashboardEventListNavigatorRoute.List]: OfFigure };

export enum DashboardPlanningModalRoute {
  List = 'DashboardPlanningList',
}

export type DashboardPlanningParams = { [DashboardPlanningModalRoute.List]: undefined };

/** The recurring shifts that end soon. */
export enum DashboardEventRecurringNavigatorRoute {
  List = 'DashboardEventRecurringList',
  Detail = 'DashboardEventRecurringDetail',
}

export type OfPeriod = { nbOfDays?: number } | undefined;

export type DashboardEventRecurringParams = {
  [DashboardEventRecurringNavigatorRoute.List]: OfPeriod;
  [DashboardEventRecurringNavigatorRoute.Detail]: { event: ScheduleEventWithRelations };
};

export enum FiltersModalRoute {
  Initial = 'Filters',
}

export enum FiltersTabRoute {
  Teams = 'FiltersTabTeams',
  Skills = 'FiltersTabSkills',
  Locations = 'FiltersTabLocations',
  Employees = 'FiltersTabEmployees',
  Types = 'FiltersTabTypes',
}

/** What the filters are for: the schedule has more of them. */
export type OfFilters = { context: 'dashboard' | 'schedule' };

export type FiltersParams = { [FiltersModalRoute.Initial]: OfFilters };
