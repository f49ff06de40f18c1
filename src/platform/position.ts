import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  type LocationSubscription,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import {
  type DevicePosition,
  giveUp,
  permissionDenied,
  type PositionAccess,
  PositionError,
  type PositionFailure,
} from './DevicePosition';

/** On Android, the interval is also the greatest age of a position. */
const precise = { accuracy: Accuracy.Highest, timeInterval: 1000 };

const toFailure = (error: unknown): PositionFailure => ({
  code: PositionError.POSITION_UNAVAILABLE,
  message: error instanceof Error ? error.message : String(error),
});

const accuracies = {
  fine: 'Precise',
  full: 'Precise',
  coarse: 'Coarse',
  reduced: 'Coarse',
  none: undefined,
} as const;

/** Both systems let people give no more than the district away. */
function accuracyOf({ android, ios }: LocationPermissionResponse) {
  const { accuracy = 'none' } = android ?? ios ?? {};
  return accuracies[accuracy];
}

/** Asks the person for the permission when that is still open. */
async function isAllowed(): Promise<boolean> {
  const permission = await requestForegroundPermissionsAsync();
  return permission.granted && accuracyOf(permission) !== 'Coarse';
}

/** Whether the app may read the position, as far as was decided; it asks nobody. */
export async function readPositionAccess(): Promise<PositionAccess> {
  const permission = await getForegroundPermissionsAsync();
  if (!permission.granted) return { isGranted: false };
  return { isGranted: true, accuracy: accuracyOf(permission) };
}

/** One fresh position, or why there is none within some seconds. */
export async function findPosition(): Promise<DevicePosition | PositionFailure> {
  try {
    if (!(await isAllowed())) return permissionDenied;
    return await Promise.race([getCurrentPositionAsync(precise), giveUp()]);
  } catch (error) {
    return toFailure(error);
  }
}

/** Tells where the device is, and whenever it has moved, until the returned function is called. */
export function followPosition(
  onChange: (place: DevicePosition | PositionFailure) => void,
): () => void {
  let subscription: LocationSubscription | undefined;
  let isOver = false;
  const tell: typeof onChange = (place) => {
    if (!isOver) onChange(place);
  };
  const start = async () => {
    if (!(await isAllowed())) return tell(permissionDenied);
    subscription = await watchPositionAsync({ ...precise, distanceInterval: 0.5 }, tell, (reason) =>
      tell(toFailure(reason)),
    );
    if (isOver) subscription.remove();
  };
  start().catch((error: unknown) => tell(toFailure(error)));
  return () => {
    isOver = true;
    subscription?.remove();
  };
}
