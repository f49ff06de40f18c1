import type { DateTime } from 'luxon';
import { send } from '@/http/service';
import type { FilterPayload } from '../FilterPayload';
import { leaveRequestEndpoints } from './endpoints';

/** Time off in the open company. */
export const leaveRequestsService = {
  getTypes: (memberId?: string) =>
    send(leaveRequestEndpoints.getTypes, { query: { memberId, withDeleted: false } }),
  /** All that touch the time between two moments. */
  getAllSchedule: (from: DateTime, to: DateTime, payload: FilterPayload) =>
    send(leaveRequestEndpoints.getAll, {
      body: { from: from.toMillis(), to: to.toMillis(), ...payload, skip: 0, take: 2000 },
    }),
};
