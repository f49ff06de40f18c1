import type { DevicePosition, PositionFailure } from '@/platform/DevicePosition';
import { findPosition, followPosition } from '@/platform/position';
import { instanceOfGeoPosition } from './punch/punchPlace';

/** Where the device is while it is followed: one that stands still has nothing new to tell. */
let followed: DevicePosition | undefined;

export const geolocationService = {
  /** Always resolves, with where the device is now or with why that is not known. */
  getLocation: async (isNeeded = true): Promise<DevicePosition | PositionFailure> =>
    followed ?? findPosition(isNeeded),

  /** Tells of each new position until the returned function is called. */
  watchLocation(callback: (place: DevicePosition | PositionFailure) => void): () => void {
    const stop = followPosition((place) => {
      followed = instanceOfGeoPosition(place) ? place : undefined;
      callback(place);
    });
    return () => {
      stop();
      followed = undefined;
    };
  },
};
