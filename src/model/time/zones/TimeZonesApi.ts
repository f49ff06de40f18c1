import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { timeZoneEndpoints } from './endpoints';

export class TimeZonesApi extends Api {
  getTimeZones = this.operation(timeZoneEndpoints.getTimeZones);
}

export const useTimeZonesApi = () => useApi(TimeZonesApi, {});
