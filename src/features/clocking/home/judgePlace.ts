import { getDistanceInMFromLatLng } from '@/model/organisation/getDistanceInMFromLatLng';
import type { Location } from '@/model/organisation/Location';
import type { DevicePosition } from '@/platform/DevicePosition';
import { isKnown } from '@/ui/map/getMapRegionForCoordinates';

/** The first positions of a phone are often streets away. */
const FIRST_FIXES = 3;

type Search = {
  position?: DevicePosition;
  /** How many positions there were so far. */
  fixes: number;
  /** Nothing better is to be expected. */
  isOver: boolean;
};

export type Nearness = 'searching' | 'inside' | 'outside';

/** Whether the device is at the workplace; nothing where that cannot be told. */
export function judgePlace(
  { locData, radiusInM = 0 }: Location,
  { position, fixes, isOver }: Search,
): Nearness | undefined {
  const workplace = locData.geo;
  if (!isKnown(workplace)) return undefined;
  if (!position) return isOver ? undefined : 'searching';
  const { latitude, longitude, accuracy } = position.coords;
  const distance = getDistanceInMFromLatLng(
    latitude,
    longitude,
    workplace.latitude,
    workplace.longitude,
  );
  if (distance <= radiusInM + (accuracy ?? 0)) return 'inside';
  return isOver || fixes > FIRST_FIXES ? 'outside' : 'searching';
}
