import { reduceVersion } from './reduceVersion';

const read = (version = '') => /^(\d+)\.(\d+)\.(\d+)$/.exec(version)?.slice(1).map(Number);

/** Whether the app is older than a version; a text that is no version asks for nothing. */
export function needsUpdate(appVersion = '', version?: string): boolean {
  const [present, wanted] = [read(reduceVersion(appVersion)), read(version)];
  const place = wanted?.findIndex((part, at) => part !== present?.[at]) ?? -1;
  return !!present && !!wanted && place >= 0 && Number(present[place]) < Number(wanted[place]);
}
