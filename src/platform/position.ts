import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  type LocationSubscription,
  PermissionStatus,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { AppState, Platform } from 'react-native';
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

const FRESH = 5000;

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

const isEnough = (permission: LocationPermissionResponse) =>
  permission.granted && accuracyOf(permission) !== 'Coarse';

/** A locked phone finds nothing more, and runs no timer. */
const untilLocked = () =>
  new Promise<PositionFailure>((resolve) => {
    const { remove } = AppState.addEventListener('change', (state) => {
      if (state !== 'background') return;
      remove();
      resolve({ code: PositionError.TIMEOUT, message: 'timeout' });
    });
  });

let wasAsked = false;

/**
 * Asks the person for the permission when that is still open. Android pauses the app for it, whatever was
 * decided before: whoever has refused would be asked again at each return. It does not tell who has only
 * touched beside the question: once in each run everybody is asked.
 */
async function isAllowed(): Promise<boolean> {
  const known = await getForegroundPermissionsAsync();
  const isOpen = known.status === PermissionStatus.UNDETERMINED || !wasAsked;
  if (isEnough(known) || !isOpen) return isEnough(known);
  wasAsked = true;
  const answer = requestForegroundPermissionsAsync();
  // An iPhone that is locked takes its question away, and never answers.
  await (Platform.OS === 'ios' ? Promise.race([answer, untilLocked()]) : answer);
  return isEnough(await getForegroundPermissionsAsync());
}

/** Whether the app may read the position, as far as was decided; it asks nobody. */
export async function readPositionAccess(): Promise<PositionAccess> {
  const permission = await getForegroundPermissionsAsync();
  if (!permission.granted) return { isGranted: false };
  return { isGranted: true, accuracy: accuracyOf(permission) };
}

/**
 * One fresh position, or why there is none within some seconds. What can do without one does not wait in a pocket
 * for it.
 */
export async function findPosition(isNeeded = true): Promise<DevicePosition | PositionFailure> {
  try {
    if (!(await isAllowed())) return permissionDenied;
    const search = [getCurrentPositionAsync(precise), giveUp()];
    return await Promise.race(isNeeded ? search : [...search, untilLocked()]);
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
  // An iPhone begins with where it was when something last asked, and from there it would count the metres.
  const [oldest, distanceInterval] = Platform.OS === 'ios' ? [Date.now() - FRESH, 0] : [0, 0.5];
  const start = async () => {
    if (!(await isAllowed())) return tell(permissionDenied);
    subscription = await watchPositionAsync(
      // Android's offer to switch the position on pauses the app, too: it can wait for a punch.
      { ...precise, distanceInterval, mayShowUserSettingsDialog: false },
      (place) => place.timestamp >= oldest && tell(place),
      (reason) => tell(toFailure(reason)),
    );
    if (isOver) subscription.remove();
  };
  start().catch((error: unknown) => tell(toFailure(error)));
  return () => {
    isOver = true;
    subscription?.remove();
  };
}
