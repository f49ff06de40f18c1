import { useEffect, useState } from 'react';
import type { DevicePosition } from '@/platform/DevicePosition';
import { useAppState } from '@/ui/useAppState';
import { geolocationService } from './geolocationService';
import { instanceOfGeoPosition } from './punch/punchPlace';

type Watch = {
  /** Absent before the first one, and after a failure until the next. */
  position?: DevicePosition;
  /** How many positions there were so far. */
  fixes: number;
  hasFailed: boolean;
};

const start: Watch = { fixes: 0, hasFailed: false };

/** Where the device is, while the screen is there. Whoever comes back to the app may be elsewhere. */
export function useGeolocationWatch({ enable }: { enable: boolean }): Watch {
  const [watch, setWatch] = useState(start);
  const isWatching = useAppState() === 'active' && enable;
  useEffect(() => {
    if (!isWatching) return;
    const stop = geolocationService.watchLocation((place) =>
      setWatch(({ fixes }) =>
        instanceOfGeoPosition(place)
          ? { position: place, fixes: fixes + 1, hasFailed: false }
          : { fixes, hasFailed: true },
      ),
    );
    return () => {
      stop();
      setWatch(start);
    };
  }, [isWatching]);
  return watch;
}
