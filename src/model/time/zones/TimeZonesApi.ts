import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { timeZoneEndpoints } from './endpoints';
import type { TimeZoneEntry } from './labelTimeZones';

const keys = { timeZoneBase: '/v1/timezones' };

export class TimeZonesApi extends Api<object, typeof keys> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/timezones`;
  }

  getTimeZones(): Promise<TimeZoneEntry[]> {
    return this.send(timeZoneEndpoints.getTimeZones, {});
  }
}

export const useTimeZonesApi = (): TimeZonesApi => useApi(TimeZonesApi, {}, keys);
