import { useEffect, useEffectEvent, useState } from 'react';
import type { DevicePosition, PositionFailure } from '@/platform/DevicePosition';
import { useAppState } from '@/ui/useAppState';
import { geolocationService } from './geolocationService';
import { instanceOfGeoPosition } from './punch/punchPlace';

/** What is known of the device's place. */
export type Watch = {
  /** Absent before the first one, and after a failure until the next. */
  position?: DevicePosition;
  /** How many positions there were so far. */
  fixes: number;
  /** Nothing better is to be expected soon. */
  isSettled: boolean;
};

const start: Watch = { fixes: 0, isSettled: false };

const PATIENCE = 10_000;

/** Where the device is, while the screen is there. Whoever comes back to the app may be elsewhere. */
export function useGeolocationWatch(onFailure: (failure: PositionFailure) => void): Watch {
  const fail = useEffectEvent(onFailure);
  const [watch, setWatch] = useState(start);
  const isWatching = useAppState() === 'active';
  useEffect(() => {
    if (!isWatching) return;
    const stop = geolocationService.watchLocation((place) => {
      setWatch(({ fixes, isSettled }) =>
        instanceOfGeoPosition(place)
          ? { position: place, fixes: fixes + 1, isSettled }
          : { fixes, isSettled: true },
      );
      if (!instanceOfGeoPosition(place)) fail(place);
    });
    const timer = setTimeout(
      () => setWatch((current) => ({ ...current, isSettled: true })),
      PATIENCE,
    );
    return () => {
      stop();
      clearTimeout(timer);
      setWatch(start);
    };
  }, [isWatching]);
  return watch;
}
