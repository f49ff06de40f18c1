import { DateTime } from 'luxon';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { readInstant } from '@/model/time/instants';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE as MINUTE } from '@/model/time/units';

const subscribeEvery = (interval: number) => (onChange: () => void) => {
  const timer = setInterval(onChange, interval);
  // A phone stops the clock of an app that nobody looks at.
  const app = AppState.addEventListener('change', onChange);
  return () => {
    clearInterval(timer);
    app.remove();
  };
};

const subscribe = subscribeEvery(MINUTE);

/**
 * For what is told as seen from now: it is drawn anew with each minute. The end of the running one, so that
 * nothing that has just happened lies ahead.
 */
export function useNow(): DateTime {
  const minutes = useSyncExternalStore(subscribe, () => Math.ceil(Date.now() / MINUTE));
  return DateTime.fromMillis(minutes * MINUTE);
}

/**
 * The start of the day that it is at the company: its shifts stand under that one, wherever the phone is.
 * Those of a branch may have a `zone` of their own.
 */
export function useToday(zone?: string): DateTime {
  const { timeZone } = useCurrentGroup() ?? {};
  const readTime = (ms: number) => readInstant(ms, zone ?? timeZone);
  const day = useSyncExternalStore(subscribe, () => readTime(Date.now()).startOf('day').toMillis());
  return readTime(day);
}

/** Twice a second, so that none of the seconds that it shows lasts too long. */
const TICK = 500;
const subscribeToTicks = subscribeEvery(TICK);

/** For a running clock with seconds. Whatever calls it is drawn anew with each tick. */
export function useRunningClock(): DateTime {
  const time = useSyncExternalStore(subscribeToTicks, () => Math.floor(Date.now() / TICK) * TICK);
  return DateTime.fromMillis(time);
}
