import { getMapRegionForCoordinates } from './getMapRegionForCoordinates';

const work = { latitude: 45.5, longitude: -73.6 };
const half = 0.5 / 111;

it.each([
  ['both places', { latitude: 45.7, longitude: -73.5 }, [45.6, -73.55, 0.3, 0.15]],
  ['places side by side', { latitude: 45.5, longitude: -73.6002 }, [45.5, -73.6001, half, half]],
  ['the workplace alone', { latitude: 0, longitude: 0 }, [45.5, -73.6, half, half]],
])('shows %s', (_, device, expected) => {
  const region = getMapRegionForCoordinates(work, device);
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? {};
  [latitude, longitude, latitudeDelta, longitudeDelta].forEach((degrees, place) =>
    expect(degrees).toBeCloseTo(expected[place] ?? NaN, 6),
  );
});

it('does not take a workplace without coordinates for a place in the sea', () => {
  expect(getMapRegionForCoordinates({}, work)).toMatchObject(work);
  expect(getMapRegionForCoordinates({}, { latitude: 45.5 })).toBeUndefined();
});
