import type { DateTime } from 'luxon';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import type { FilterPayload } from '../FilterPayload';
import { type LeaveRequestBody, leaveRequestEndpoints } from './endpoints';
import type { LeaveRequestApprobation } from './LeaveRequest';
import { readLeaveRequest } from './LeaveRequestWithRelations';

export const LEAVE_PAGE = 25;

const getRequest = operation(leaveRequestEndpoints.get);

/** From when to when somebody is away. Whole days are those of the calendar in the zone of both. */
export type LeavePeriod = {
  from: DateTime;
  to: DateTime;
  fromAllDay: boolean;
  toAllDay: boolean;
};
export type LeaveFields = LeavePeriod & Omit<LeaveRequestBody, keyof LeavePeriod | 'timeZone'>;

const toBody = <Fields extends LeavePeriod>({ from, to, ...fields }: Fields) => ({
  ...fields,
  from: from.toMillis(),
  to: to.toMillis(),
  timeZone: from.zoneName ?? 'utc',
});

/** Time off in the open company. */
export const leaveRequestsService = {
  get: async (leaveRequestId: string) => readLeaveRequest(await getRequest(leaveRequestId)),
  getTypes: reading(leaveRequestEndpoints.getTypes, (memberId?: string) =>
    send(leaveRequestEndpoints.getTypes, { query: { memberId, withDeleted: false } }),
  ),
  /** How much of the leave a period takes. */
  getImpacted: (fields: LeavePeriod & { memberId: string; typeId: string }) =>
    send(leaveRequestEndpoints.getImpacted, { body: toBody(fields) }),
  getHolidayEstimate: operation(leaveRequestEndpoints.getHolidayEstimate),
  getBankWarning: operation(leaveRequestEndpoints.getBankWarning),

  /** From the first to the end of a page. */
  getAll: (
    status: LeaveRequestApprobation,
    page: number,
    searchQuery: string,
    forMemberId: string | undefined,
    payload: FilterPayload,
  ) =>
    send(leaveRequestEndpoints.getAll, {
      body: {
        sort: { from: -1 },
        approbations: [status],
        q: searchQuery,
        skip: 0,
        take: LEAVE_PAGE * page,
        ...payload,
        ...(forMemberId && { forMemberIds: [forMemberId] }),
      },
    }),
  /** All that touch the time between two moments. */
  getAllSchedule: (from: DateTime, to: DateTime, payload: FilterPayload) =>
    send(leaveRequestEndpoints.getAll, {
      body: { from: from.toMillis(), to: to.toMillis(), ...payload, skip: 0, take: 2000 },
    }),

  create: (fields: LeaveFields & { approbation?: LeaveRequestApprobation }) =>
    send(leaveRequestEndpoints.create, { body: toBody(fields) }),
  update: (leaveRequestId: string, fields: LeaveFields) =>
    send(leaveRequestEndpoints.update, {
      params: { leaveRequestId },
      body: toBody(fields),
    }),
  updateStatus: operation(leaveRequestEndpoints.updateStatus),
  deleteLeaveRequest: operation(leaveRequestEndpoints.deleteLeaveRequest),
};
