import { DateTime } from 'luxon';
import type { Endpoint } from '@/http/endpoint';
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
} from '@/model/scheduling/availability/endpoints';
import type { ScheduleMemberAvailability } from '@/model/scheduling/availability/scheduleAvailability';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { GetEventsToReassignResponse } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { memberIdOf } from './data/bakery';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

const memberId = memberIdOf('liam');
const params = { groupId: 'lafleur', memberId };
const zone = 'America/Toronto';
const at = (text: string) => DateTime.fromISO(text, { zone }).toMillis();

/** Works on one day of the week only, 0 for Sunday. */
const onlyOn = (workday: number, startInMin: number, endInMin: number) => ({
  days: [0, 1, 2, 3, 4, 5, 6].map((day) => ({
    day,
    isOn: day === workday,
    timeFrames: [{ startInMin, endInMin, preferred: false }],
  })),
});

const body = {
  // Sundays and Saturdays in turn, once with the night.
  weeks: [onlyOn(0, 480, 1020), onlyOn(6, 1320, 1440)],
  fromDate: at('2026-12-20'),
  name: 'In turn',
};

function openBakery() {
  const world = new World();
  world.advance(Date.parse('2026-12-01T15:00Z') - world.now());
  const signIn = (person: string) => sendDirectly(world, `${person}@lafleur.example`);
  const enter = (changes = {}) =>
    signIn('liam')(memberAvailabilityEndpoints.createWeekDayAvailability as Endpoint, {
      params,
      body: { ...body, ...changes },
    });
  /** What Liam has entered, as his manager sees it. */
  const findEntered = async () => {
    const weeklies = (await signIn('marcus')(availabilityEndpoints.getWeekDays as Endpoint, {
      params,
      body: { from: 0, forMemberIds: [memberId], includeRelationships: true },
    })) as WeekDayAvailabilityWithRelations[];
    return found(weeklies.find(({ name }) => name === body.name));
  };
  return { world, signIn, enter, findEntered };
}

it('lets weeks alternate over the end of a year, once a manager has approved them', async () => {
  const { signIn, enter, findEntered } = openBakery();
  const marcus = signIn('marcus');
  await enter();
  const { _id, approval } = await findEntered();
  expect(approval?.status).toBe(ApprovalStatus.NEEDS_APPROVAL);
  await marcus(availabilityEndpoints.decideWeekDayAvailability as Endpoint, {
    params: { ...params, availabilityId: _id },
    body: { status: ApprovalStatus.APPROVED },
  });

  const listWorkdays = async (month: string) => {
    const first = DateTime.fromISO(month, { zone });
    const answer = (await marcus(availabilityEndpoints.getScheduleAvailabilities as Endpoint, {
      params,
      body: {
        fromDate: first.toMillis(),
        toDate: first.endOf('month').toMillis(),
        forMemberIds: [memberId],
        timeZone: zone,
        includeRelationships: false,
      },
    })) as Record<string, ScheduleMemberAvailability>;
    return Object.entries(found(answer[memberId]).days)
      .filter(([, frames]) => frames.some(({ available }) => available))
      .map(([ordinal]) => first.set({ ordinal: Number(ordinal) }).toISODate());
  };
  expect((await listWorkdays('2026-12')).filter((day) => day && day >= '2026-12-20')).toEqual([
    '2026-12-20',
  ]);
  expect(await listWorkdays('2027-01')).toEqual([
    '2027-01-02',
    '2027-01-03',
    '2027-01-16',
    '2027-01-17',
    '2027-01-30',
    '2027-01-31',
  ]);
});

it.each([
  ['some', [onlyOn(3, 0, 60)], true],
  [
    'none',
    [{ days: [0, 1, 2, 3, 4, 5, 6].flatMap((day) => onlyOn(day, 0, 1440).days[day]!) }],
    false,
  ],
])('%s of the coming shifts are at odds with usual weeks that wait', async (_, weeks, expected) => {
  const { signIn, enter, findEntered } = openBakery();
  await enter({ weeks, fromDate: at('2026-12-01') });
  const { events } = (await signIn('marcus')(
    availabilityEndpoints.getWeekDayAvailabilityImpacted as Endpoint,
    { params: { ...params, availabilityId: (await findEntered())._id } },
  )) as GetEventsToReassignResponse;
  expect(events.length > 0).toBe(expected);
});

it('takes no change from employees after the deadline', async () => {
  const { world, enter } = openBakery();
  await enter();
  world.advance(at('2026-12-20') - world.now());
  await expect(enter()).rejects.toMatchObject({ status: 403 });
});
