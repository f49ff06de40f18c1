import type { EntityStatus } from './EntityStatus';

export { EntityStatus as LocationStatus } from './EntityStatus';

/** A GeoJSON point. The service writes 0 where it knows no coordinate. */
export class LocationGeoPosition {
  coordinates?: [longitude: number, latitude: number];

  get longitude(): number | undefined {
    return this.coordinates?.[0] || undefined;
  }

  get latitude(): number | undefined {
    return this.coordinates?.[1] || undefined;
  }
}

export class LocationData {
  static nested = { geo: LocationGeoPosition };

  name!: string;
  code?: string;
  abbrev?: string;
  address?: string;
  geo?: LocationGeoPosition;
}

/** The light copy that other records carry. */
export class SimplifiedLocation {
  _id!: string;
  locData!: Pick<LocationData, 'name' | 'code' | 'abbrev' | 'address'>;
  /** Some answers name a location here and not in `locData`. */
  name?: string;
  code?: string;

  get nameWithCode(): string {
    return getLocationPrefix(this) + this.getName();
  }

  getName(): string {
    return this.locData?.name ?? this.name ?? '';
  }

  getAbbreviationOrName(): string {
    return this.locData?.abbrev || this.getName();
  }
}

/** What goes before a location's name: "H1 - ", or nothing without a code. */
export function getLocationPrefix({ locData, code }: SimplifiedLocation): string {
  const shown = locData?.code || code;
  return shown ? `${shown} - ` : '';
}

/** A workplace. */
export class Location extends SimplifiedLocation {
  static nested = { locData: LocationData };

  override locData!: LocationData;
  status!: EntityStatus;
  /** The zone around the workplace in which people may clock. */
  radiusInM?: number;
  geoLocationEnabled?: boolean;
  orderedSubLocationIds?: string[];

  get hasPositionInfo(): boolean {
    const { address, geo } = this.locData ?? {};
    return !!(address && geo?.latitude && geo.longitude);
  }
}
