/** Where the device is; the accuracy in metres. */
export type DevicePosition = {
  coords: { latitude: number; longitude: number; accuracy: number | null };
  timestamp: number;
};

/** Why it is not known, in the numbers of browsers. */
export enum PositionError {
  PERMISSION_DENIED = 1,
  POSITION_UNAVAILABLE = 2,
  TIMEOUT = 3,
}

export type PositionFailure = { code: PositionError; message: string };

export const permissionDenied: PositionFailure = {
  code: PositionError.PERMISSION_DENIED,
  message: 'permission denied',
};

/** Whether the app may know the position; only Android tells how closely. */
export type PositionAccess = { isGranted: boolean; accuracy?: 'Coarse' | 'Precise' };

const LONGEST_SEARCH = 15_000;

/** Ends a search that finds nothing. */
export const giveUp = () =>
  new Promise<PositionFailure>((resolve) =>
    setTimeout(resolve, LONGEST_SEARCH, { code: PositionError.TIMEOUT, message: 'timeout' }),
  );
