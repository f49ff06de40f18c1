import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventCard } from '@/features/shifts/card/EventCard';
import type { Read } from '@/http/useRead';
import type { EventsToClockTimer } from '@/model/scheduling/clocking/EventsToClockTimer';
import type { EventsToClockUiState } from '@/model/scheduling/clocking/GetEventsToClockResponse';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { type DashboardClockingParams, DashboardClockingRoute } from '@/routes/clocking';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { geolocationService } from '../geolocationService';
import { type PunchKind, sendPunch } from '../punch/sendPunch';
import { useClock } from '../punch/useClock';
import { ClockingTaskLists } from '../tasks/ClockingTaskLists';
import { CLOSED, ClockingLocationPanel } from './ClockingLocationPanel';
import { ClockingTimer } from './ClockingTimer';
import { HintedScrollView } from './HintedScrollView';
import { PunchButtons } from './PunchButtons';
import { useBreak } from './useBreak';

interface Props {
  event: ScheduleEventWithRelations;
  timer?: EventsToClockTimer;
  uiState?: EventsToClockUiState;
  read: Read<unknown>;
  /** Whether this is the state of now. */
  isCurrent: boolean;
  /** After a punch it is not, until the service has been asked again. */
  outdate: () => void;
  navigation: ScreenProps<
    DashboardClockingParams,
    DashboardClockingRoute.ClockingHome
  >['navigation'];
}

/** Long enough for the button to show that it was pressed. */
const PAUSE = 1000;
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/** How long a phone is given to find out where it is. */
const SEARCH = 5000;

function useHasSearched(event: ScheduleEventWithRelations): boolean {
  const [searchedFor, setSearchedFor] = useState<ScheduleEventWithRelations>();
  useEffect(() => {
    const timer = setTimeout(setSearchedFor, SEARCH, event);
    return () => clearTimeout(timer);
  }, [event]);
  return searchedFor === event;
}

export function ClockingHome(props: Props) {
  const { event, timer, uiState, read, isCurrent, outdate, navigation } = props;
  const { _id: eventId, location, clocking } = event;
  const isLocated = !!location?.geoLocationEnabled;
  const hasSearched = useHasSearched(event);

  const { clock, isClocking } = useClock({
    openForm: (form) => navigation.navigate(DashboardClockingRoute.ClockingCustomForm, form),
    leaveForm: () => navigation.popTo(DashboardClockingRoute.ClockingHome),
    openIrregularity: (irregularity) =>
      navigation.push(DashboardClockingRoute.ClockingIrregularity, irregularity),
  });
  const { run: switchBreak, isRunning: isSwitching } = useBreak(eventId, outdate);

  const send = async (kind: PunchKind) => {
    const at = Date.now();
    const paused = pause();
    const isSought = kind === 'out' || isLocated;
    const place = isSought ? await geolocationService.getLocation(isLocated) : undefined;
    const result = await sendPunch({ kind, eventId, at, place });
    // Not before it is sent: in a phone that is locked at once, the pause lasts until it is unlocked.
    await paused;
    return result;
  };
  /** A refusal asks nothing anew by itself, and it may come from a state that nobody here knows of. */
  const askAfterFailure = async (write: Promise<unknown>) => {
    if (await write) void read.refresh();
  };

  const isBusy = !isCurrent || isClocking || isSwitching;
  return (
    <>
      <HintedScrollView>
        <EventCard
          event={event}
          showAvatar={false}
          onPress={() => navigation.navigate(MainNavigatorRoute.EventDetail, { eventId })}
        />
        {timer && <ClockingTimer event={event} timer={timer} refreshTimer={read.refresh} />}
        {clocking?.hasInAt && event.getHasTasks() && <ClockingTaskLists event={event} />}
      </HintedScrollView>
      {read.error && !isCurrent ? (
        <View style={styles.failure}>
          <NotLoaded {...read} />
        </View>
      ) : (
        uiState && (
          <PunchButtons
            uiState={uiState}
            isClockBusy={isBusy || (isLocated && !hasSearched)}
            isBreakBusy={isBusy}
            onClock={(kind) =>
              void askAfterFailure(clock(kind, event, () => send(kind).finally(outdate)))
            }
            onBreak={(punch) => void askAfterFailure(switchBreak(punch))}
          />
        )
      )}
      {isLocated && location && (
        <>
          <View style={styles.panelRoom} />
          <ClockingLocationPanel eventLocation={location} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failure: { minHeight: 124 },
  panelRoom: { height: CLOSED },
});
