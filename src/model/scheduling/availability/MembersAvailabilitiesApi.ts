import { Api } from '@/http/Api';
import { isNotFound } from '@/http/HttpError';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { memberAvailabilityEndpoints } from './endpoints';
import type { WeekDayAvailabilityWithRelations } from './WeekDayAvailability';

/** What one member enters. */
export class MembersAvailabilitiesApi extends Api<InGroup & { memberId: string }> {
  keys = {
    getWeekDays: this.keyOf(memberAvailabilityEndpoints.getWeekDays),
    getDates: this.keyOf(memberAvailabilityEndpoints.createDateAvailability),
    getDatesMulti: this.keyOf(memberAvailabilityEndpoints.createDateAvailabilities),
  };

  /** The weekly availability in force, now or from a date on; null when none was ever recorded. */
  getWeekDays = async (from?: number): Promise<WeekDayAvailabilityWithRelations | null> => {
    try {
      const weekly = await this.send(memberAvailabilityEndpoints.getWeekDays, {
        query: { includeRelationships: true, from },
      });
      return weekly?.weeks ? weekly : null;
    } catch (error) {
      if (isNotFound(error)) return null;
      throw error;
    }
  };
  createWeekDayAvailability = this.operation(memberAvailabilityEndpoints.createWeekDayAvailability);
  createDateAvailability = this.operation(memberAvailabilityEndpoints.createDateAvailability);
  createDateAvailabilities = this.operation(memberAvailabilityEndpoints.createDateAvailabilities);

  queries = queryFactory('membersAvailabilities', {
    getWeekDays: query(this.getWeekDays, 'weekdays', this.params.memberId),
  });
}

export const useMembersAvailabilitiesApi = (memberId: string) =>
  useGroupApi(MembersAvailabilitiesApi, { memberId });
