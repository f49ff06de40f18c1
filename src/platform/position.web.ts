import {
  type DevicePosition,
  giveUp,
  permissionDenied,
  type PositionAccess,
  type PositionFailure,
} from './DevicePosition';

/** Some browsers can be told to offer no position at all. */
const hasPosition = 'geolocation' in navigator;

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
export async function findPosition(): Promise<DevicePosition | PositionFailure> {
  if (!hasPosition) return permissionDenied;
  const search = new Promise<DevicePosition | PositionFailure>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(readPosition(position)),
      (error) => resolve(readFailure(error)),
      precise,
    ),
  );
  return Promise.race([search, giveUp()]);
}

export function followPosition(
  onChange: (place: DevicePosition | PositionFailure) => void,
): () => void {
  if (!hasPosition) {
    onChange(permissionDenied);
    return () => undefined;
  }
  const watch = navigator.geolocation.watchPosition(
    (position) => onChange(readPosition(position)),
    (error) => onChange(readFailure(error)),
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
}
