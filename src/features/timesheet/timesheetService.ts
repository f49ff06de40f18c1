/*
 * Gathers the requests about timesheets and entered hours. Creating and reading grouped hours look
 * up the member's id for each call, so callers never pass it. Reads also put the answer into the
 * shape the screens expect.
 */
import { currentLanguage } from '@/http/locale';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { currentMemberId } from '@/http/tokenStore';
import { clockingEndpoints, type CreateTimeEntryBody } from '@/model/scheduling/clocking/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { readTimesheet } from '@/model/scheduling/timesheet/readTimesheet';

/**
 * The bare request, kept apart from the service's getPeriods, which wraps it to turn the order
 * round.
 */
const getPeriods = operation(timesheetEndpoints.getPeriods);

/** The signed-in member's hours in the open company. */
export const timesheetService = {
  async create(entry: Omit<CreateTimeEntryBody, 'memberId'>) {
    const memberId = (await currentMemberId()) ?? '';
    return send(clockingEndpoints.createTimeEntry, { body: { memberId, ...entry } });
  },
  update: operation(clockingEndpoints.updateTimeEntry),

  /** The latest first. */
  getPeriods: reading(timesheetEndpoints.getPeriods, async () => (await getPeriods()).reverse()),

  getGrouped: reading(timesheetEndpoints.getGrouped, async (fromDate: number, toDate: number) => {
    // Looked up once and used twice below, so that the params and the body name the same member.
    const memberId = (await currentMemberId()) ?? '';
    const answer = await send(timesheetEndpoints.getGrouped, {
      params: { memberId },
      body: {
        forMemberIds: [memberId],
        fromDate,
        toDate,
        withInvites: false,
        forTimesheets: true,
        includeClockingDescriptions: true,
        locale: currentLanguage,
      },
    });
    return readTimesheet(answer);
  }),
};
