import type { Location } from '@/model/organisation/Location';
import { theme } from '../theme';
import {
  type Coordinates,
  getMapRegionForCoordinates,
  isKnown,
} from './getMapRegionForCoordinates';
import { type Place, PlacesMap } from './PlacesMap';

interface Props {
  /** The workplace, with the zone around it. */
  location?: Location;
  /** Where the device is or was; `accuracy` in metres. */
  position?: Coordinates & { accuracy?: number };
}

const { primary, secondary } = theme.colors;
const USUAL_RADIUS = 30;

/** Where somebody stands beside where the work is. It fills its parent, and opens on what is known then. */
export function LocationMap({ location, position }: Props) {
  const workplace = location?.locData?.geo;
  const region = getMapRegionForCoordinates(workplace, position);
  if (!region) return null;

  const places: Place[] = [];
  if (isKnown(position))
    places.push({
      ...position,
      icon: 'material/location-on',
      color: secondary[400],
      radius: position.accuracy,
      isPin: true,
    });
  if (isKnown(workplace))
    places.push({
      latitude: workplace.latitude,
      longitude: workplace.longitude,
      icon: 'material/work',
      color: primary[400],
      radius: location?.radiusInM || USUAL_RADIUS,
    });
  return <PlacesMap region={region} places={places} />;
}
