import type { NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import type { EventStats } from '@/model/scheduling/event/EventStats';
import type { MainNavigatorRoute } from './names';

type OfShift = { eventId: string };
type OfMember = { forMemberId?: string } | undefined;
/** A screen of the navigator that the route holds, in place of its first one. */
type Inner = NavigatorScreenParams<ParamListBase>;

/** What the tabs and the screens above them are given. */
export type MainParams = {
  [MainNavigatorRoute.Main]: Inner | undefined;
  [MainNavigatorRoute.EventDetail]: OfShift;
  /** A shift to edit, or its first screen with what a new one starts from. */
  [MainNavigatorRoute.EventManage]: OfShift | Inner;
  [MainNavigatorRoute.Replacement]: OfShift & { action: string };
  [MainNavigatorRoute.Timer]: undefined;
  [MainNavigatorRoute.DashboardEventList]: {
    filter: EventStats;
    nbOfDays?: number;
    swapRedirect?: boolean;
  };
  [MainNavigatorRoute.DashboardPlanning]: undefined;
  [MainNavigatorRoute.DashboardEventRecurring]: { nbOfDays?: number } | undefined;
  [MainNavigatorRoute.ExpensesCreate]: undefined;
  [MainNavigatorRoute.TimesheetList]: OfMember | Inner;
  [MainNavigatorRoute.TimesheetCreate]: undefined;
  [MainNavigatorRoute.Clocking]: undefined;
  [MainNavigatorRoute.ClockingAdjust]: OfShift;
  [MainNavigatorRoute.Announcement]: Inner | undefined;
  [MainNavigatorRoute.LeaveRequestList]: OfMember;
  [MainNavigatorRoute.LeaveRequestCreate]: {
    isCreating?: boolean;
    forMemberId?: string;
    fromDate?: DateTime;
    toDate?: DateTime;
  };
  [MainNavigatorRoute.LeaveRequestDetail]: { leaveRequestId: string };
  [MainNavigatorRoute.Filters]: { context: 'dashboard' | 'schedule' };
  [MainNavigatorRoute.Availability]: OfMember | Inner;
  [MainNavigatorRoute.AvailabilityList]: Inner | undefined;
  [MainNavigatorRoute.TipsAndTricks]: undefined;
  [MainNavigatorRoute.Support]: undefined;
  [MainNavigatorRoute.Deactivation]: { onDeactivateMember: (reason: string) => void };
  [MainNavigatorRoute.CandidateModal]: { candidateId: string };
  [MainNavigatorRoute.CandidateListModal]: undefined;
  [MainNavigatorRoute.SwapRequest]: OfShift;
  [MainNavigatorRoute.SwapRequestApprove]: OfShift;
  [MainNavigatorRoute.SwapRequestFinalChoice]: OfShift;
};

declare global {
  namespace ReactNavigation {
    // `useNavigation()` knows these routes wherever it is called.
    interface RootParamList extends MainParams {}
  }
}
