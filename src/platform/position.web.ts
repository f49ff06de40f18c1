import {
  type DevicePosition,
  giveUp,
  type PositionAccess,
  type PositionFailure,
} from './DevicePosition';

const precise = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 1000 };

/** The browser's own records lose their fields when they are sent. */
const readPosition = ({ coords, timestamp }: GeolocationPosition): DevicePosition => ({
  coords: {
    latitude: coords.latitude,
    longitude: coords.longitude,
    accuracy: coords.accuracy,
  },
  timestamp,
});

const readFailure = ({ code, message }: GeolocationPositionError): PositionFailure => ({
  code,
  message,
});

export async function readPositionAccess(): Promise<PositionAccess> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return state === 'granted' ? { isGranted: true, accuracy: 'Precise' } : { isGranted: false };
}

/** Its own time-out does not run while the browser waits for the person's permission. */
export const findPosition = (): Promise<DevicePosition | PositionFailure> =>
  Promise.race([
    new Promise<DevicePosition | PositionFailure>((resolve) =>
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(readPosition(position)),
        (error) => resolve(readFailure(error)),
        precise,
      ),
    ),
    giveUp(),
  ]);

export function followPosition(
  onChange: (place: DevicePosition | PositionFailure) => void,
): () => void {
  const watch = navigator.geolocation.watchPosition(
    (position) => onChange(readPosition(position)),
    (error) => onChange(readFailure(error)),
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
}
