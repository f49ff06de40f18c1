import { getDistanceInMFromLatLng } from '@/model/organisation/getDistanceInMFromLatLng';
import type { Location } from '@/model/organisation/Location';
import { isKnown } from '@/ui/map/getMapRegionForCoordinates';
import type { Watch } from '../useGeolocationWatch';

/** The first positions of a phone are often streets away. */
const FIRST_FIXES = 3;

export type Nearness = 'searching' | 'inside' | 'outside';

/** Whether the device is at the workplace; nothing where that cannot be told. */
export function judgePlace(
  { locData, radiusInM = 0 }: Location,
  { position, fixes, isSettled }: Watch,
): Nearness | undefined {
  const workplace = locData.geo;
  if (!isKnown(workplace)) return undefined;
  if (!position) return isSettled ? undefined : 'searching';
  const { latitude, longitude, accuracy } = position.coords;
  const distance = getDistanceInMFromLatLng(
    latitude,
    longitude,
    workplace.latitude,
    workplace.longitude,
  );
  if (distance <= radiusInM + (accuracy ?? 0)) return 'inside';
  return isSettled || fixes > FIRST_FIXES ? 'outside' : 'searching';
}
