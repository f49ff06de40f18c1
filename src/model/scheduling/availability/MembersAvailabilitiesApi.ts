import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { remember } from '@/model/remember';
import {
  type DateAvailabilitiesBody,
  memberAvailabilityEndpoints,
  type WeekDayAvailabilityBody,
} from './endpoints';
import type { WeekDayAvailabilityWithRelations } from './WeekDayAvailability';

type Params = { groupId: string; memberId: string };

const availabilitiesKeys = remember((groupId: string, memberId: string) => {
  const base = `/v1/groups/${groupId}/members/${memberId}`;
  return {
    getWeekDays: `${base}/availabilities`,
    getDates: `${base}/dates`,
    getDatesMulti: `${base}/dates/multi`,
  };
});

/** What one member enters. */
export class MembersAvailabilitiesApi extends Api<Params, ReturnType<typeof availabilitiesKeys>> {
  readonly queries = queryFactory('membersAvailabilities', {
    getWeekDays: (from?: number) => ({
      queryKey: ['weekdays', this.params.memberId, from],
      queryFn: () => this.getWeekDays(from),
    }),
  });

  get baseUrl(): string {
    const { groupId, memberId } = this.params;
    return `${this.apiUrl}/v1/groups/${groupId}/members/${memberId}/availabilities`;
  }

  getWeekDays(from?: number): Promise<WeekDayAvailabilityWithRelations> {
    const query = { includeRelationships: true, from };
    return this.send(memberAvailabilityEndpoints.getWeekDays, { params: this.params, query });
  }
  createWeekDayAvailability(body: WeekDayAvailabilityBody): Promise<unknown> {
    const call = { params: this.params, body };
    return this.send(memberAvailabilityEndpoints.createWeekDayAvailability, call);
  }
  createDateAvailabilities(body: DateAvailabilitiesBody): Promise<unknown> {
    const call = { params: this.params, body };
    return this.send(memberAvailabilityEndpoints.createDateAvailabilities, call);
  }
}

export function useMembersAvailabilitiesApi(memberId: string): MembersAvailabilitiesApi {
  const groupId = useGroupId();
  const keys = availabilitiesKeys(groupId, memberId);
  return useApi(MembersAvailabilitiesApi, { groupId, memberId }, keys);
}
