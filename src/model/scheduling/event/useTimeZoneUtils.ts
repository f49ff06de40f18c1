import { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';
import type { TimeZoneEntry } from '@/model/time/zones/labelTimeZones';
import { useTimeZones } from '@/model/time/zones/useTimeZones';

const getDeviceZone = () => DateTime.local().zoneName;

/** The date that shows on the device what a clock in the zone shows at that instant. */
export const setDateToTimeZone = (ms: number, zone?: string): Date =>
  zone
    ? readInstant(ms, zone).setZone(getDeviceZone(), { keepLocalTime: true }).toJSDate()
    : new Date(ms);

/** "(UTC-04:00) Port of Spain" */
export function formatTimezone({ text }: Pick<TimeZoneEntry, 'text'>, zone: string): string {
  const [offset = ''] = text.split(')');
  const place = zone.slice(zone.lastIndexOf('/') + 1).replaceAll('_', ' ');
  return `${offset && `${offset})`} ${place}`;
}

export const getFormattedTimeZone = (
  timeZones: readonly TimeZoneEntry[],
  zone: string,
): string | undefined => (zone ? timeZones.find(({ utc }) => utc.includes(zone))?.text : '');

/** Whether clocks there show the same time as here. */
export function getIsInMyTimeZone(timeZones: readonly TimeZoneEntry[], zone: string): boolean {
  const own = getDeviceZone();
  if (!zone) return false;
  return zone === own || timeZones.some(({ utc }) => utc.includes(zone) && utc.includes(own));
}

export function useTimeZoneUtils() {
  const { timeZones } = useTimeZones();
  return {
    getFormattedTimeZone: (zone: string) => getFormattedTimeZone(timeZones, zone),
    getIsInMyTimeZone: (zone: string) => getIsInMyTimeZone(timeZones, zone),
    setDateToTimeZone,
    formatTimezone,
  };
}
