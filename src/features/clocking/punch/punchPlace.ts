import type { DevicePosition, PositionFailure } from '@/platform/DevicePosition';
import type { ClockingGeoFields } from '@/model/scheduling/clocking/endpoints';

/** Where a punch was made; a failure tells why that is not known. */
export type PunchPlace = DevicePosition | PositionFailure | undefined;

export const instanceOfGeoPosition = (place: PunchPlace): place is DevicePosition =>
  !!place && 'coords' in place;

/** What the service is told of the place. */
export function toGeoFields(place: PunchPlace): ClockingGeoFields {
  if (!place) return {};
  if (!instanceOfGeoPosition(place)) return { geoInfo: place };
  const { latitude, longitude, accuracy } = place.coords;
  return { latitude, longitude, accuracy: accuracy ?? undefined, geoInfo: place };
}
