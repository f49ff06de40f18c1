import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { ApprovalStatus } from '../event/ApprovalStatus';
import type { GetEventsToReassignResponse } from '../event/GetEventsToReassignResponse';
import type { DateAvailabilityWithRelations } from './DateAvailability';
import {
  availabilityEndpoints,
  type DatesQuery,
  type GetMemberDateAvailabilityResponse,
  type ScheduleAvailabilitiesQuery,
  type WeekDayAvailabilityBody,
  type WeekDaysQuery,
} from './endpoints';
import type { ScheduleMemberAvailability } from './scheduleAvailability';
import type { WarningBanner } from './WarningBanner';
import type { WeekDayAvailabilityWithRelations } from './WeekDayAvailability';

const withRelationships = { query: { includeRelationships: true } };
const approved = { status: ApprovalStatus.APPROVED } as const;
const refused = (reason: string) => ({ status: ApprovalStatus.REFUSED, reason }) as const;

export class AvailabilitiesApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('availabilities', {
    getBanner: (memberId: string) => ({
      queryKey: ['banner', memberId],
      queryFn: () => this.getBanner(memberId),
    }),
    getScheduleAvailabilities: (query: ScheduleAvailabilitiesQuery) => ({
      queryKey: ['schedule', 'get', query],
      queryFn: () => this.getScheduleAvailabilities(query),
    }),
    getWeekDayAvailabilityImpacted: (id: string) => ({
      queryKey: ['weekdays', id, 'impacted'],
      queryFn: () => this.getWeekDayAvailabilityImpacted(id),
    }),
    getDateAvailabilityImpacted: (id: string) => ({
      queryKey: ['dates', id, 'impacted'],
      queryFn: () => this.getDateAvailabilityImpacted(id),
    }),
    getWeekDays: (query: WeekDaysQuery) => ({
      queryKey: ['weekdays', 'get', query],
      queryFn: () => this.getWeekDays(query),
    }),
    getWeekDayAvailability: (id: string) => ({
      queryKey: ['weekdays', id],
      queryFn: () => this.getWeekDayAvailability(id),
    }),
    getDates: (query: DatesQuery) => ({
      queryKey: ['dates', 'get', query],
      queryFn: () => this.getDates(query),
    }),
    getDateAvailability: (id: string) => ({
      queryKey: ['dates', id],
      queryFn: () => this.getDateAvailability(id),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/availabilities`;
  }

  getBanner(memberId: string): Promise<WarningBanner> {
    const call = { params: this.params, query: { memberId } };
    return this.send(availabilityEndpoints.getBanner, call);
  }
  getScheduleAvailabilities(
    body: ScheduleAvailabilitiesQuery,
  ): Promise<Record<string, ScheduleMemberAvailability>> {
    return this.send(availabilityEndpoints.getScheduleAvailabilities, {
      params: this.params,
      body,
    });
  }

  getWeekDays(body: WeekDaysQuery): Promise<WeekDayAvailabilityWithRelations[]> {
    return this.send(availabilityEndpoints.getWeekDays, { params: this.params, body });
  }
  getWeekDayAvailability(id: string): Promise<WeekDayAvailabilityWithRelations> {
    const call = { params: this.paramsOf(id), ...withRelationships };
    return this.send(availabilityEndpoints.getWeekDayAvailability, call);
  }
  /** The answer tells whether the change took effect or waits for a manager. */
  updateWeekDayAvailability(
    id: string,
    body: WeekDayAvailabilityBody,
  ): Promise<WeekDayAvailabilityWithRelations> {
    const call = { params: this.paramsOf(id), body };
    return this.send(availabilityEndpoints.updateWeekDayAvailability, call);
  }
  deleteWeekDayAvailability(id: string): Promise<unknown> {
    const call = { params: this.paramsOf(id) };
    return this.send(availabilityEndpoints.deleteWeekDayAvailability, call);
  }
  /** The shifts at odds with it. */
  getWeekDayAvailabilityImpacted(id: string): Promise<GetEventsToReassignResponse> {
    const call = { params: this.paramsOf(id) };
    return this.send(availabilityEndpoints.getWeekDayAvailabilityImpacted, call);
  }
  approveWeekDayAvailabilityRequest(id: string): Promise<unknown> {
    const call = { params: this.paramsOf(id), body: approved };
    return this.send(availabilityEndpoints.decideWeekDayAvailability, call);
  }
  declineWeekDayAvailabilityRequest(id: string, reason: string): Promise<unknown> {
    const call = { params: this.paramsOf(id), body: refused(reason) };
    return this.send(availabilityEndpoints.decideWeekDayAvailability, call);
  }

  getDates(body: DatesQuery): Promise<GetMemberDateAvailabilityResponse> {
    return this.send(availabilityEndpoints.getDates, { params: this.params, body });
  }
  getDateAvailability(id: string): Promise<DateAvailabilityWithRelations> {
    const call = { params: this.paramsOf(id), ...withRelationships };
    return this.send(availabilityEndpoints.getDateAvailability, call);
  }
  deleteDateAvailability(id: string): Promise<unknown> {
    const call = { params: this.paramsOf(id) };
    return this.send(availabilityEndpoints.deleteDateAvailability, call);
  }
  getDateAvailabilityImpacted(id: string): Promise<GetEventsToReassignResponse> {
    const call = { params: this.paramsOf(id) };
    return this.send(availabilityEndpoints.getDateAvailabilityImpacted, call);
  }
  approveDateAvailabilitiesRequest(id: string): Promise<unknown> {
    const call = { params: this.paramsOf(id), body: approved };
    return this.send(availabilityEndpoints.decideDateAvailability, call);
  }
  declineDateAvailabilitiesRequest(id: string, reason: string): Promise<unknown> {
    const call = { params: this.paramsOf(id), body: refused(reason) };
    return this.send(availabilityEndpoints.decideDateAvailability, call);
  }

  private paramsOf(availabilityId: string) {
    return { ...this.params, availabilityId };
  }
}

export const useAvailabilitiesApi = (): AvailabilitiesApi =>
  useApi(AvailabilitiesApi, { groupId: useGroupId() });
