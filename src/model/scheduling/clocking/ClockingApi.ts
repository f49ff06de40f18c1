import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import type { ClockInResponse, ClockOutResponse } from './ClockingResponse';
import {
  type ClockInBody,
  type ClockingBreakBody,
  type ClockingDryRunBody,
  clockingEndpoints,
  type ClockOutBody,
  type CreateFromPunchBody,
  type GetClockingStatusResponse,
  type NormalizeClockingBody,
} from './endpoints';
import type { EventClockingWithPremiums } from './EventClocking';
import type { GetClockingResponse } from './GetClockingResponse';

export class ClockingApi extends Api<{ groupId: string }> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/clockings`;
  }

  get(eventId: string): Promise<GetClockingResponse> {
    return this.send(clockingEndpoints.get, { params: { ...this.params, eventId } });
  }
  createFromPunch(body: CreateFromPunchBody): Promise<ScheduleEvent> {
    return this.send(clockingEndpoints.createFromPunch, { params: this.params, body });
  }
  dryRunClockIn(eventId: string, body: ClockingDryRunBody): Promise<ClockInResponse> {
    const params = { ...this.params, eventId };
    return this.send(clockingEndpoints.dryRunClockIn, { params, body });
  }
  clockIn(eventId: string, body: ClockInBody): Promise<unknown> {
    return this.send(clockingEndpoints.clockIn, { params: { ...this.params, eventId }, body });
  }
  dryRunClockOut(eventId: string, body: ClockingDryRunBody): Promise<ClockOutResponse> {
    const params = { ...this.params, eventId };
    return this.send(clockingEndpoints.dryRunClockOut, { params, body });
  }
  clockOut(eventId: string, body: ClockOutBody): Promise<unknown> {
    return this.send(clockingEndpoints.clockOut, { params: { ...this.params, eventId }, body });
  }
  breakAt(eventId: string, body: ClockingBreakBody): Promise<unknown> {
    return this.send(clockingEndpoints.breakAt, { params: { ...this.params, eventId }, body });
  }
  normalize(eventId: string, body: NormalizeClockingBody): Promise<EventClockingWithPremiums> {
    return this.send(clockingEndpoints.normalize, { params: { ...this.params, eventId }, body });
  }
  getStatus(eventId: string): Promise<GetClockingStatusResponse> {
    return this.send(clockingEndpoints.getStatus, { params: { ...this.params, eventId } });
  }
  validate(eventId: string): Promise<unknown> {
    return this.send(clockingEndpoints.validate, { params: { ...this.params, eventId } });
  }
}

export const useClockingApi = (): ClockingApi => useApi(ClockingApi, { groupId: useGroupId() });
