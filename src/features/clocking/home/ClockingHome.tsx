import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventCard } from '@/features/shifts/card/EventCard';
import type { Read } from '@/http/useRead';
import type { EventsToClockTimer } from '@/model/scheduling/clocking/EventsToClockTimer';
import type { EventsToClockUiState } from '@/model/scheduling/clocking/GetEventsToClockResponse';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { type DashboardClockingParams, DashboardClockingRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { closeClocking } from '../closeClocking';
import { geolocationService } from '../geolocationService';
import { instanceOfGeoPosition } from '../punch/punchPlace';
import { type PunchKind, sendPunch } from '../punch/sendPunch';
import { usePunch } from '../punch/usePunch';
import { passForm } from '../questionnaire/passForm';
import { ClockingTaskLists } from '../tasks/ClockingTaskLists';
import { useGeolocationWatch } from '../useGeolocationWatch';
import { CLOSED, ClockingLocationPanel } from './ClockingLocationPanel';
import { ClockingTimer } from './ClockingTimer';
import { HintedScrollView } from './HintedScrollView';
import { judgePlace } from './judgePlace';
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
  const watch = useGeolocationWatch({ enable: isLocated });
  const hasSearched = useHasSearched(event);

  const { run: punch, isRunning: isPunching } = usePunch({
    onPunched: () => closeClocking(navigation),
    onUnexplained: (dryRun, place) =>
      navigation.push(DashboardClockingRoute.ClockingIrregularity, {
        dryRun,
        geoPosition: instanceOfGeoPosition(place) ? place : undefined,
      }),
  });
  const { run: switchBreak, isRunning: isSwitching } = useBreak(eventId, outdate);

  const send = async (kind: PunchKind) => {
    // In a phone that goes to sleep, the pause ends when it wakes up.
    const at = Date.now();
    await pause();
    const isSought = kind === 'out' || isLocated;
    const place = isSought ? await geolocationService.getLocation() : undefined;
    return sendPunch({ kind, eventId, at, place });
  };
  /** A refusal asks nothing anew by itself, and it may come from a state that nobody here knows of. */
  const askAfterFailure = async (write: Promise<unknown>) => {
    if (await write) void read.refresh();
  };
  const clock = (kind: PunchKind) =>
    void askAfterFailure(punch({ kind, eventId, send: () => send(kind).finally(outdate) }));
  const clockIn = () =>
    passForm(
      event,
      (form) => navigation.navigate(DashboardClockingRoute.ClockingCustomForm, form),
      (hasPassed, wasAsked) => {
        if (!hasPassed) return closeClocking(navigation);
        if (wasAsked) navigation.popTo(DashboardClockingRoute.ClockingHome);
        clock('in');
      },
    );

  const isBusy = !isCurrent || isPunching || isSwitching;
  return (
    <>
      <HintedScrollView>
        <EventCard event={event} showAvatar={false} />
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
            onClock={(kind) => (kind === 'in' ? clockIn() : clock('out'))}
            onBreak={(isPaying) => void askAfterFailure(switchBreak(isPaying))}
          />
        )
      )}
      {isLocated && location && (
        <>
          <View style={styles.panelRoom} />
          <ClockingLocationPanel
            eventLocation={location}
            position={watch.position}
            nearness={judgePlace(location, watch)}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failure: { minHeight: 124 },
  panelRoom: { height: CLOSED },
});
