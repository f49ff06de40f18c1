import type { AppVersions } from '@/model/account/endpoints';
import { perWorld } from '../frame/World';

/** Which versions of the app the service still speaks with. */
export const versionsOf = perWorld((): AppVersions => ({
  android: { minVersion: '1.0.0' },
  ios: { minVersion: '1.0.0' },
}));
