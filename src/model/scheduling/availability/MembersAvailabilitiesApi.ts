import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { memberAvailabilityEndpoints } from './endpoints';

/** What one member enters. */
export class MembersAvailabilitiesApi extends Api<InGroup & { memberId: string }> {
  keys = {
    getWeekDays: this.keyOf(memberAvailabilityEndpoints.getWeekDays),
    getDates: this.keyOf(memberAvailabilityEndpoints.createDateAvailability),
    getDatesMulti: this.keyOf(memberAvailabilityEndpoints.createDateAvailabilities),
  };

  getWeekDays = (from?: number) =>
    this.send(memberAvailabilityEndpoints.getWeekDays, {
      query: { includeRelationships: true, from },
    });
  createWeekDayAvailability = this.operation(memberAvailabilityEndpoints.createWeekDayAvailability);
  createDateAvailability = this.operation(memberAvailabilityEndpoints.createDateAvailability);
  createDateAvailabilities = this.operation(memberAvailabilityEndpoints.createDateAvailabilities);

  queries = queryFactory('membersAvailabilities', {
    getWeekDays: query(this.getWeekDays, 'weekdays', this.params.memberId),
  });
}

export const useMembersAvailabilitiesApi = (memberId: string) =>
  useGroupApi(MembersAvailabilitiesApi, { memberId });
