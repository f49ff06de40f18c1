/*
 * Checks the distance against known cases, in kilometres to one decimal. At 60° north a degree of
 * longitude is half as long as at the equator, as cos 60° is 0.5.
 */
import { getDistanceInMFromLatLng } from './getDistanceInMFromLatLng';

it.each<[string, [number, number, number, number], number]>([
  ['a point and itself', [45.5, -73.6, 45.5, -73.6], 0],
  ['one degree of latitude', [45, -73, 46, -73], 111.2],
  ['one degree of longitude at 60° north', [60, 10, 60, 11], 55.6],
  ['opposite points', [45, 30, -45, -150], 20015.1],
])('%s', (_, positions, kilometres) => {
  expect(getDistanceInMFromLatLng(...positions) / 1000).toBeCloseTo(kilometres, 1);
});
