import gt from 'semver/functions/gt';
import valid from 'semver/functions/valid';
import { reduceVersion } from './reduceVersion';

/** Whether the app is older than a version; a text that is no version asks for nothing. */
export function needsUpdate(appVersion: string | undefined, version: string | undefined): boolean {
  const current = valid(appVersion && reduceVersion(appVersion));
  return !!current && !!valid(version) && gt(version ?? '', current);
}
