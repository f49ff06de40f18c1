import type { SimplifiedLocation } from '../Location';

/** The locations as a list offers them. */
export const getLocationOptions = (locations: readonly SimplifiedLocation[]) =>
  locations.map(({ _id, nameWithCode }) => ({ label: nameWithCode, value: _id }));
