import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import {
  type EventsToClockTimer,
  EventsToClockTimerStatus,
} from '@/model/scheduling/clocking/EventsToClockTimer';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ArcSpinner } from '@/ui/display/ArcSpinner';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useClockingSettingsForEvent } from '@/features/shifts/hours/useClockingSettingsForEvent';
import { useClockingStatus } from '../useClockingStatus';
import { useClockingTimerStatus } from '../useClockingTimerStatus';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEvent;
  timer: EventsToClockTimer;
  /** Asks for the timer anew; a countdown that runs out leads to another. */
  refreshTimer: () => unknown;
}

/** What the person is doing, for how long, and what it has earned. */
export const ClockingTimer = ({ event, timer, refreshTimer }: Props) => (
  <ClockFace {...{ event, timer, refreshTimer }}>
    {timer.status === EventsToClockTimerStatus.WORKING && <Pay event={event} />}
  </ClockFace>
);

/** The only part that is drawn with each tick. */
function ClockFace({ event, timer, refreshTimer, children }: Props & { children: ReactNode }) {
  const face = useClockingTimerStatus(event, timer);
  const isOver = !!face?.refreshWhenOver && (face.duration?.toMillis() ?? Infinity) < 1000;
  const refresh = useEffectEvent(() => void refreshTimer());
  const tick = face?.now.toMillis();
  useEffect(() => {
    if (isOver) refresh();
  }, [isOver, tick]);

  const { height } = useWindowDimensions();
  const isLow = height < LOW_SCREEN;
  const isBeside = height < LOWEST_RING;
  const size = isBeside ? BESIDE : isLow ? SMALL : LARGE;
  const lines = face && (
    <>
      <Text
        // The bar above has no title.
        role="heading"
        aria-level={1}
        size={16}
        weight="medium"
        color={grey[700]}
        maxFontSizeMultiplier={1.5}
        style={styles.centred}
      >
        {face.text}
      </Text>
      {!!face.time && (
        <Text
          role="timer"
          weight="bold"
          size={isLow ? 34 : 40}
          color={grey[900]}
          maxFontSizeMultiplier={1.15}
          numberOfLines={1}
          style={[styles.time, isLow && styles.low]}
        >
          {face.time}
        </Text>
      )}
      {!!face.extraStatusText && (
        <Text weight="bold" maxFontSizeMultiplier={1.2} style={styles.centred}>
          {face.extraStatusText}
        </Text>
      )}
      {children}
    </>
  );
  return (
    <View style={styles.face}>
      <View
        style={[styles.circle, { width: size, height: size }, !face?.showSpinner && styles.still]}
      >
        {face?.showSpinner && (
          <View style={styles.arc}>
            <ArcSpinner spinnerColor={face.color} arcStrokeWidth={isBeside ? 32 : 20} />
          </View>
        )}
        {face && <Icon name={face.iconName} size={32} color={face.color} />}
        {!isBeside && lines}
      </View>
      {isBeside && <View style={styles.lines}>{lines}</View>}
    </View>
  );
}

function Pay({ event }: { event: ScheduleEvent }) {
  const { t } = useTranslation();
  const { formatMoney } = useLocalization();
  const settings = useClockingSettingsForEvent(event);
  const isShown = settings?.showCurrentPaidAmount?.value === true;
  const { clockingStatus } = useClockingStatus(isShown ? event._id : undefined);
  if (!isShown || clockingStatus?.paidAmount == null) return null;
  return (
    <View style={styles.pay}>
      <Text size={12} color={grey[700]} maxFontSizeMultiplier={1.2} style={styles.centred}>
        {t('clocking:amountPaid')}
      </Text>
      <Text weight="bold" maxFontSizeMultiplier={1.2}>
        {formatMoney(clockingStatus.paidAmount)}
      </Text>
    </View>
  );
}

const LARGE = 250;
/** Leaves the whole clock above the buttons of a low screen. */
const SMALL = 200;
const LOW_SCREEN = 700;
/** On lower ones yet, the ring stands beside the lines: around them it would reach below the buttons. */
const LOWEST_RING = 640;
const BESIDE = 80;

const styles = StyleSheet.create({
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    marginVertical: 'auto',
  },
  lines: { flexShrink: 1, alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 8,
    borderRadius: LARGE / 2,
  },
  still: { borderWidth: 1, borderColor: grey[300] },
  arc: { ...StyleSheet.absoluteFill },
  centred: { textAlign: 'center' },
  time: { fontVariant: ['tabular-nums'], lineHeight: 48 },
  low: { lineHeight: 40 },
  pay: { alignItems: 'center' },
});
