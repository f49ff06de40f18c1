/** A missing one, or 0, is unknown: so the service writes it. */
export type Coordinates = { latitude?: number; longitude?: number };

export type MapRegion = Required<Coordinates> & { latitudeDelta: number; longitudeDelta: number };

export const isKnown = <Point extends Coordinates>(
  point: Point | undefined,
): point is Point & Required<Coordinates> => !!(point?.latitude && point.longitude);

/** Half a kilometre, in degrees. */
const LEAST_SPAN = 0.5 / 111;

function span(degrees: number[]) {
  const [from, to] = [Math.min(...degrees), Math.max(...degrees)];
  return { centre: (from + to) / 2, delta: Math.max((to - from) * 1.5, LEAST_SPAN) };
}

/** What a map has to show for both places to be on it; nothing when neither is known. */
export function getMapRegionForCoordinates(
  workplace?: Coordinates,
  device?: Coordinates,
): MapRegion | undefined {
  const points = [workplace, device].filter(isKnown);
  if (!points.length) return undefined;
  const [latitudes, longitudes] = [
    span(points.map(({ latitude }) => latitude)),
    span(points.map(({ longitude }) => longitude)),
  ];
  return {
    latitude: latitudes.centre,
    longitude: longitudes.centre,
    latitudeDelta: latitudes.delta,
    longitudeDelta: longitudes.delta,
  };
}
