import { deserialize } from '@/http/deserialize';
import { Location } from '@/model/organisation/Location';
import { judgePlace } from './judgePlace';

const cafe = { radiusInM: 100, locData: { geo: { coordinates: [-73.5525, 45.5056] } } };

/** Some 111 metres for each thousandth of a degree. */
const at = (thousandthsNorth: number, accuracy: number | null = 10) => ({
  coords: { latitude: 45.5056 + thousandthsNorth / 1000, longitude: -73.5525, accuracy },
  timestamp: 0,
});

it.each([
  ['nothing is known', cafe, undefined, 0, false, 'searching'],
  ['the person has refused', cafe, undefined, 0, true, undefined],
  ['the device is at work', cafe, at(0.5), 1, false, 'inside'],
  ['the edge is within its accuracy', cafe, at(1.2, 50), 1, false, 'inside'],
  ['it is streets away at first', cafe, at(5), 3, false, 'searching'],
  ['it stays streets away', cafe, at(5), 4, false, 'outside'],
  ['it stands still there', cafe, at(5, null), 1, true, 'outside'],
  ['nobody knows where the workplace is', { locData: {} }, at(0), 1, true, undefined],
])('when %s', (_, location, position, fixes, isSettled, expected) => {
  const place = deserialize(Location, location);
  expect(judgePlace(place, { position, fixes, isSettled })).toBe(expected);
});
