import { endpoint, type } from '@/http/endpoint';
import type { TimeZoneEntry } from './labelTimeZones';

export const timeZoneEndpoints = {
  getTimeZones: endpoint('GET v1/timezones', { answer: [type<TimeZoneEntry>()] }),
};
