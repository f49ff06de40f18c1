import { useNavigation } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { EventsToClockTimer } from '@/model/scheduling/clocking/EventsToClockTimer';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { wallClockIn } from '@/model/time/wallClock';
import { MainNavigatorRoute } from '@/routes/main';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/useNow';
import { EventToClockCard } from './EventToClockCard';
import { listDaysToClock } from './listDaysToClock';

const { grey, primary, white } = theme.colors;

interface Props {
  /** Absent until they have come. */
  eventsToClock?: readonly ScheduleEventWithRelations[];
  /** The one that the timer and a punch are about. */
  firstEventToClockId?: string;
  timer?: EventsToClockTimer;
  /** Whether the company lets its people clock in the app. */
  punchEnabled: boolean;
  /** Whether the member may start a shift that nobody has planned. */
  fromPunchEnabled: boolean;
  /** That may come to be known late: its button has a place, and moves nothing. */
  hasFromPunchPlace?: boolean;
}

/** The member's next shifts, day by day, the first one with its clock. */
export function EventsToClockSection({ eventsToClock, ...day }: Props) {
  const display = useWorkspaceContext(
    ({ scheduleView }) => scheduleView.settings.nightShiftsDisplayedOn,
  );
  // As the days of shifts, which are the same on every calendar. At a branch it may be another one still.
  // Where the clocks change at midnight it begins at one.
  const today = wallClockIn(useToday(eventsToClock?.[0]?.timeZone), 'utc').startOf('day');
  if (!eventsToClock) return null;
  // After midnight a night shift is yesterday's, and nobody starts another one meanwhile.
  const hasFromPunchPlace =
    (day.fromPunchEnabled || !!day.hasFromPunchPlace) && !day.timer?.isAtWork;
  return listDaysToClock(eventsToClock, display, today, hasFromPunchPlace).map((one) => (
    <EventsToClockDay
      key={one.day.toMillis()}
      {...day}
      {...one}
      hasFromPunchPlace={hasFromPunchPlace}
      today={today}
    />
  ));
}

interface DayProps extends Omit<Props, 'eventsToClock'> {
  day: DateTime;
  today: DateTime;
  events: readonly ScheduleEventWithRelations[];
}

function EventsToClockDay({
  day,
  today,
  events,
  firstEventToClockId,
  timer,
  punchEnabled,
  fromPunchEnabled,
  hasFromPunchPlace,
}: DayProps) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { navigate } = useNavigation();
  const openDetail = ({ _id: eventId }: ScheduleEventWithRelations) =>
    navigate(MainNavigatorRoute.EventDetail, { eventId });
  const isToday = day.equals(today);
  const name = () => {
    if (isToday) return t('dashboard:today');
    if (day.equals(today.minus({ days: 1 }))) return t('dashboard:yesterday');
    if (day.equals(today.plus({ days: 1 }))) return t('dashboard:tomorrow');
    return formatDate(day, dateFormats.mediumWithWeekday);
  };
  return (
    <View style={styles.day}>
      <Text role="heading" weight="semiBold" size={16}>
        {name()}
      </Text>
      {!events.length && <Text color={grey[700]}>{t('dashboard:noEvents')}</Text>}
      {events.map((event) => {
        const isFirst = event._id === firstEventToClockId;
        const isClocked = isFirst && punchEnabled && event.isClockingEnabled;
        return (
          <EventToClockCard
            key={event._id}
            event={event}
            day={day}
            isFirstEventToClock={isFirst}
            timer={timer}
            onPress={isClocked ? () => navigate(MainNavigatorRoute.Timer) : openDetail}
            onLongPress={openDetail}
          />
        );
      })}
      {isToday && hasFromPunchPlace && !(events.length && firstEventToClockId) && (
        <View style={styles.fromPunchPlace}>{fromPunchEnabled && <FromPunchButton />}</View>
      )}
    </View>
  );
}

/** Starts a shift that nobody has planned. */
function FromPunchButton() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  return (
    <Pressable
      role="button"
      onPress={() => navigate(MainNavigatorRoute.Clocking)}
      style={({ pressed }) => [styles.fromPunch, pressed && styles.pressed]}
    >
      <Icon name="material-community/timer-outline" size={24} color={primary[500]} />
      <Text weight="bold" style={styles.label}>
        {t('dashboard:fromPunch')}
      </Text>
    </Pressable>
  );
}

const FROM_PUNCH = 56;

const styles = StyleSheet.create({
  day: { gap: 10 },
  fromPunchPlace: { minHeight: FROM_PUNCH },
  fromPunch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: FROM_PUNCH,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
    backgroundColor: white,
  },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
});
