import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useClockingTimerStatus } from '@/features/clocking/useClockingTimerStatus';
import { EventCard } from '@/features/shifts/card/EventCard';
import { useTranslation } from '@/i18n/useTranslation';
import type { EventsToClockTimer } from '@/model/scheduling/clocking/EventsToClockTimer';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { ArcSpinner } from '@/ui/display/ArcSpinner';
import { BounceAnimation } from '@/ui/display/BounceAnimation';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { isInExcess } from './isInExcess';

const { grey, white } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
  /** Under which it is listed. */
  day: DateTime;
  isFirstEventToClock: boolean;
  timer?: EventsToClockTimer;
  onPress: (event: ScheduleEventWithRelations) => void;
  onLongPress: (event: ScheduleEventWithRelations) => void;
}

export function EventToClockCard({
  event,
  day,
  isFirstEventToClock,
  timer,
  onPress,
  onLongPress,
}: Props) {
  const isLarge = useLargeText();
  const clock = isFirstEventToClock && timer && <RunningClock event={event} timer={timer} />;
  return (
    <BounceAnimation enabled={isFirstEventToClock} delay={1000}>
      <EventCard
        event={event}
        date={day}
        showAvatar={false}
        onPress={onPress}
        onLongPress={onLongPress}
        {...(isLarge ? { marks: clock } : { rightContent: clock })}
      />
    </BounceAnimation>
  );
}

/** What the member is doing, and for how long. It alone is drawn anew with each second. */
function RunningClock({ event, timer }: Required<Pick<Props, 'event' | 'timer'>>) {
  const { t } = useTranslation();
  const isLarge = useLargeText();
  const status = useClockingTimerStatus(event, timer);
  if (!status) return null;
  const { text, time, color, iconName, showSpinner, now } = status;
  return (
    <View style={[styles.clock, !isLarge && styles.atTheEnd]}>
      <View style={styles.badge}>
        {showSpinner && (
          <View style={StyleSheet.absoluteFill}>
            <ArcSpinner spinnerColor={color} arcStrokeWidth={32} />
          </View>
        )}
        <Icon name={iconName} size={18} color={color} />
      </View>
      <Text size={12} weight="medium" color={grey[700]}>
        {isInExcess(timer, event, now) ? t('clocking:timerstatus_overtime') : text}
      </Text>
      {!!time && (
        <Text weight="bold" style={styles.time}>
          {time}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { alignItems: 'flex-start', gap: 2 },
  atTheEnd: { alignItems: 'flex-end' },
  badge: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  },
  // The digits stand still while they run.
  time: { fontVariant: ['tabular-nums'] },
});
