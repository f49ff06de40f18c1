import { perWorld } from '../frame/World';

/** The pictures that members have uploaded, by member id, each as an address that holds it whole. */
export const avatarsOf = perWorld(() => new Map<string, string>());
