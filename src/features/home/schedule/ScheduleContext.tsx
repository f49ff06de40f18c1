import { DateTime } from 'luxon';
import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useToday } from '@/ui/useNow';

type ScheduleContextValue = {
  /** The start of the day whose shifts are listed. */
  selectedDate: DateTime;
  /** A day of the week in the calendar strip. */
  displayedWeekDate: DateTime;
  setSelectedDate: (date: DateTime) => void;
  setDisplayedWeekDate: (date: DateTime) => void;
};

const opening = DateTime.local().startOf('day');

const ScheduleContext = createContext<ScheduleContextValue>({
  selectedDate: opening,
  displayedWeekDate: opening,
  setSelectedDate: () => undefined,
  setDisplayedWeekDate: () => undefined,
});

/** Holds the day of the schedule while the company is open. */
export function ScheduleContextProvider({ children }: PropsWithChildren) {
  useGroupDefaults();
  const today = useToday();
  // Who looks at today finds the new day after a night, also when today was picked while it lay ahead.
  const [picked, setPicked] = useState<{ date: DateTime; wasPast: boolean }>();
  const selectedDate = picked && (picked.wasPast || picked.date > today) ? picked.date : today;
  // The strip may be moved away from the selected day, until another one is selected.
  const [moved, setMoved] = useState<{ to: DateTime; from: DateTime }>();
  const value: ScheduleContextValue = {
    selectedDate,
    displayedWeekDate: moved?.from.equals(selectedDate) ? moved.to : selectedDate,
    setSelectedDate(date) {
      setPicked({ date: date.startOf('day'), wasPast: date < today });
      setMoved(undefined);
    },
    setDisplayedWeekDate: (to) => setMoved({ to, from: selectedDate }),
  };
  return <ScheduleContext value={value}>{children}</ScheduleContext>;
}

export const useScheduleContext = () => use(ScheduleContext);

/** What the company wants to be shown goes into the member's workspace each time that it opens. */
function useGroupDefaults() {
  const group = useCurrentGroup();
  const isInitialized = useWorkspaceContext((workspace) => workspace.isInitialized);
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  const isReady = isInitialized && !!group;

  const seed = useEffectEvent(() => {
    const nightShiftsDisplayedOn = group?.defaultShiftOverTwoDaysDisplay;
    updateWorkspace({
      dashboardView: { settings: group?.defaultShowTeamNameInDashboard ? { showTeam: true } : {} },
      scheduleView: { settings: nightShiftsDisplayedOn ? { nightShiftsDisplayedOn } : {} },
    });
  });
  useEffect(() => {
    if (isReady) seed();
  }, [isReady]);
}
