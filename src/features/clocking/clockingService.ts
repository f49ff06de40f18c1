import { answeredWith } from '@/http/answeredWith';
import { operation, send } from '@/http/service';
import { currentMemberId } from '@/http/tokenStore';
import type {
  ClockingCorrection,
  ClockingIssuesCorrection,
} from '@/model/scheduling/clocking/ClockingProblem';
import { clockingEndpoints, type CreateFromPunchBody } from '@/model/scheduling/clocking/endpoints';
import { type PunchPlace, toGeoFields } from './punch/punchPlace';

const dryRunClockIn = operation(clockingEndpoints.dryRunClockIn);
const clockIn = operation(clockingEndpoints.clockIn);
const dryRunClockOut = operation(clockingEndpoints.dryRunClockOut);
const clockOut = operation(clockingEndpoints.clockOut);
const breakAt = operation(clockingEndpoints.breakAt);

/** Punches of the open company; a dry run tells what the service would ask about, and keeps nothing. */
export const clockingService = {
  get: operation(clockingEndpoints.get),
  getStatus: operation(clockingEndpoints.getStatus),
  validate: operation(clockingEndpoints.validate),
  normalize: operation(clockingEndpoints.normalize),

  dryRunClockIn: (eventId: string, at: number, place?: PunchPlace) =>
    dryRunClockIn(eventId, { at, ...toGeoFields(place) }),
  clockIn: (eventId: string, at: number, corrections?: ClockingCorrection[], place?: PunchPlace) =>
    clockIn(eventId, { at, corrections, note: '', ...toGeoFields(place) }),
  dryRunClockOut: (eventId: string, at: number, place?: PunchPlace) =>
    dryRunClockOut(eventId, { at, ...toGeoFields(place) }),
  clockOut: (
    at: number,
    eventId: string,
    issuesCorrections?: ClockingIssuesCorrection[],
    place?: PunchPlace,
  ) => clockOut(eventId, { at, note: '', issuesCorrections, ...toGeoFields(place) }),
  /** Starts a break, or ends the one that runs. */
  breakIn: (eventId: string, at: number, isPaying: boolean) => breakAt(eventId, { at, isPaying }),

  /** A shift that nobody has planned. */
  async createFromPunch(shift: Omit<CreateFromPunchBody, 'memberId'>) {
    const memberId = (await currentMemberId()) ?? '';
    const body = { memberId, ...shift };
    return answeredWith('_id', send(clockingEndpoints.createFromPunch, { body }));
  },
};
