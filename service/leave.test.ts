import { DateTime } from 'luxon';
import type { Endpoint } from '@/http/endpoint';
import { chooseForShifts } from '@/features/leave/detail/chooseForShifts';
import { eventActionEndpoints, eventEndpoints } from '@/model/scheduling/event/endpoints';
import type { GetEventsToReassignResponse } from '@/model/scheduling/event/GetEventsToReassignResponse';
import {
  type GetLeaveRequestsResult,
  leaveRequestEndpoints,
} from '@/model/scheduling/leave/endpoints';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestReassignOption } from '@/model/scheduling/leave/LeaveRequestType';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import { memberIdOf } from './data/bakery';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

const { CANCEL, OPEN, REPLACEMENT, UNCHANGED } = LeaveRequestReassignOption;

const params = { groupId: 'lafleur' };
const memberId = memberIdOf('liam');

/** A bakery in Montreal in which an employee far away asks for whole days off. */
async function askFor(first: string, last: string) {
  const world = new World();
  world.advance(Date.parse('2025-06-04T19:00Z') - world.now());
  const [liam, marcus] = ['liam', 'marcus'].map((person) =>
    sendDirectly(world, `${person}@lafleur.example`),
  ) as [ReturnType<typeof sendDirectly>, ReturnType<typeof sendDirectly>];
  const zone = 'Asia/Tokyo';
  const body = {
    memberId,
    typeId: 'vacation',
    from: DateTime.fromISO(first, { zone }).toMillis(),
    to: DateTime.fromISO(last, { zone }).endOf('day').toMillis(),
    fromAllDay: true,
    toAllDay: true,
    timeZone: zone,
  };
  const requestReason = 'Hanami';
  await liam(leaveRequestEndpoints.create as Endpoint, {
    params,
    body: { ...body, requestReason },
  });
  const list = async (ask: typeof marcus) => {
    const { data } = (await ask(leaveRequestEndpoints.getAll as Endpoint, {
      params,
      body: { skip: 0, take: 100, forMemberIds: [memberId] },
    })) as GetLeaveRequestsResult;
    return found(data.find((leave) => leave.requestReason === requestReason));
  };
  return { liam, marcus, leave: await list(marcus), body };
}

it('keeps whole days wherever they were picked, and takes the amount of their shifts', async () => {
  const { liam, leave, body } = await askFor('2025-06-09', '2025-06-15');
  const { from, to } = placeLeave(leave, 'America/Toronto');
  expect([from.toISODate(), to.toISODate()]).toEqual(['2025-06-09', '2025-06-15']);
  const { toDeduce } = (await liam(leaveRequestEndpoints.getImpacted as Endpoint, {
    params,
    body,
  })) as { toDeduce: number };
  expect(toDeduce).toBeGreaterThan(0);
  expect(Number.isInteger(toDeduce)).toBe(true);
});

it('takes as much for weeks that only managers can see yet', async () => {
  const { liam, marcus, body } = await askFor('2025-06-16', '2025-06-29');
  const [seen, planned] = await Promise.all(
    [liam, marcus].map((ask) =>
      ask(leaveRequestEndpoints.getImpacted as Endpoint, { params, body }),
    ),
  );
  expect(seen).toEqual(planned);
});

it.each([
  [OPEN, 0],
  [CANCEL, 0],
  [REPLACEMENT, 0],
  [UNCHANGED, 1],
  [null, 0],
])('leaves nothing to do for shifts that became %s', async (option, left) => {
  // The last of these days are not published yet.
  const { marcus, leave } = await askFor('2025-06-16', '2025-06-24');
  const { from, to } = placeLeave(leave, 'America/Toronto');
  const list = async () => {
    const answer = (await marcus(eventEndpoints.getToReassign as Endpoint, {
      params,
      query: {
        memberId,
        fromDate: from.toMillis(),
        toDate: to.toMillis(),
        splitRecurrence: true,
        optimizedRelations: false,
        optimizeRecurrence: false,
        timeZone: 'America/Toronto',
      },
    })) as GetEventsToReassignResponse;
    return chooseForShifts(answer, option);
  };
  const reassignParams = await list();
  expect(reassignParams.length).toBeGreaterThan(0);
  await marcus(eventActionEndpoints.reassign as Endpoint, {
    params,
    body: { memberId, reassignParams, optimizeRecurrence: false },
  });
  expect(await list()).toHaveLength(left * reassignParams.length);
});

it('lets managers alone decide, and once', async () => {
  const { liam, marcus, leave } = await askFor('2025-06-09', '2025-06-09');
  const decide = (ask: typeof liam, approbation: LeaveRequestApprobation) =>
    ask(leaveRequestEndpoints.updateStatus as Endpoint, {
      params: { ...params, leaveRequestId: leave._id },
      body: { approbation },
    });
  await expect(decide(liam, LeaveRequestApprobation.APPROVED)).rejects.toMatchObject({
    status: 403,
  });
  await decide(marcus, LeaveRequestApprobation.APPROVED);
  await expect(decide(marcus, LeaveRequestApprobation.DECLINED)).rejects.toMatchObject({
    status: 409,
  });
});
