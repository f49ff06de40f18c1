import { Api } from '@/http/Api';
import { isNotFound } from '@/http/HttpError';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { memberAvailabilityEndpoints } from './endpoints';
import type { WeekDayAvailabilityWithRelations } from './WeekDayAvailability';

/** What one member enters. */
export class MembersAvailabilitiesApi extends Api<InGroup & { memberId: string }> {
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
}

export const useMembersAvailabilitiesApi = (memberId: string) =>
  useGroupApi(MembersAvailabilitiesApi, { memberId });
