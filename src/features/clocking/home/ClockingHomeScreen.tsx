import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { DashboardClockingParams, DashboardClockingRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Screen } from '@/ui/Screen';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useEventsToClock } from '../useEventsToClock';
import { ClockingHome } from './ClockingHome';
import { useIsCurrent } from './useIsCurrent';

type Props = ScreenProps<DashboardClockingParams, DashboardClockingRoute.ClockingHome>;

/** Where people clock the shift that is next. */
export default function ClockingHomeScreen({ navigation }: Props) {
  const { eventToClock, timer, uiState, read } = useEventsToClock();
  const [isCurrent, outdate] = useIsCurrent(read);
  const isFocused = useIsFocused();
  const isOver = isFocused && isCurrent && !eventToClock;
  const close = useEffectEvent(useCloseScreen());
  useEffect(() => {
    if (isOver) close();
  }, [isOver]);

  return (
    <Screen>
      {/* Moving the map down would take the clock away. */}
      <ClosedByButtons />
      {eventToClock ? (
        <ClockingHome
          key={eventToClock._id}
          event={eventToClock}
          {...{ timer, uiState, read, isCurrent, outdate, navigation }}
        />
      ) : (
        !isCurrent && <NotLoaded {...read} />
      )}
    </Screen>
  );
}
