const EARTH_DIAMETER_IN_M = 12_742_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance between two positions in degrees. */
export function getDistanceInMFromLatLng(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
): number {
  const halfSine = (from: number, to: number) => Math.sin(radians(to - from) / 2);
  const a =
    halfSine(latitude1, latitude2) ** 2 +
    Math.cos(radians(latitude1)) *
      Math.cos(radians(latitude2)) *
      halfSine(longitude1, longitude2) ** 2;
  // Rounding may lift the sum above 1 for opposite points.
  return EARTH_DIAMETER_IN_M * Math.asin(Math.min(1, Math.sqrt(a)));
}
