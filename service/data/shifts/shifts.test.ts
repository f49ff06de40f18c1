import { DateTime } from 'luxon';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { DAY } from '../../frame/durations';
import { countForEmployee, countForManager, countPast } from '../dashboard';
import { companiesOf } from '../companies';
import { Viewer } from '../Viewer';
import { found } from '../../frame/Refusal';
import { World } from '../../frame/World';
import { possibleActions } from './actionRules';
import { selectByStats, selectShifts } from './selectShifts';
import { shiftsOf } from './shifts';
import { showShifts } from './showShifts';

function open(iso?: string, groupId = 'lafleur') {
  const world = new World();
  if (iso) {
    const at = DateTime.fromISO(iso, { zone: 'America/Toronto' }).toMillis();
    world.advance(at - world.now());
  }
  const company = found(companiesOf(world).find(({ group }) => group._id === groupId));
  const see = (person: string) => {
    const member = found(company.members.find(({ _id }) => _id === `${groupId}-${person}`));
    return new Viewer({ world, company, member, language: 'en' });
  };
  return { world, company, see };
}

describe.each([
  ['a Monday', '2025-06-02'],
  ['a Tuesday', '2025-06-03'],
  ['a Wednesday', '2025-06-04'],
  ['a Thursday', '2025-06-05'],
  ['a Friday', '2025-06-06'],
  ['a Saturday', '2025-06-07'],
  ['a Sunday', '2025-06-08'],
  ['New Year’s Eve', '2025-12-31'],
  ['the day of a clock change', '2026-03-08'],
])('on %s', (_, date) => {
  it('nobody works in two places at once', () => {
    const shifts = shiftsOf(open(date)).filter(({ memberId }) => memberId);
    const clashes = shifts.filter((one, index) =>
      shifts
        .slice(index + 1)
        .some(
          (other) =>
            other.memberId === one.memberId &&
            other.startsAt < one.endsAt &&
            other.endsAt > one.startsAt,
        ),
    );
    expect(clashes).toEqual([]);
  });

  it('every action is offered to somebody', () => {
    const { company, see } = open(`${date}T15:00`);
    const viewers = company.members.map(({ _id }) => see(_id.replace('lafleur-', '')));
    const offered = new Set(
      viewers.flatMap((viewer) =>
        selectShifts(viewer, {}).flatMap((shift) => possibleActions(shift, viewer)),
      ),
    );
    expect(Object.values(EventActionCode).filter((code) => !offered.has(code))).toEqual([]);
  });

  it('every counter has something to count', () => {
    const { see } = open(`${date}T15:00`);
    const [owner, liam] = [see('olivia'), see('liam')];
    const period = { fromDate: owner.now, toDate: owner.now + 8 * DAY };
    const past = { fromDate: owner.now - 7 * DAY, toDate: owner.now };
    const empty = Object.values(EventStats).filter((stats) => {
      const isPast = /clocking|Tasks/i.test(stats);
      const viewer = stats.startsWith('user') ? liam : owner;
      return !selectByStats(viewer, stats, isPast ? past : period, {}).length;
    });
    expect(empty).toEqual([EventStats.AvailabilitiesToApprove, EventStats.LeaveRequestsToApprove]);
  });
});

it('is the same at every hour of a day', () => {
  expect(shiftsOf(open('2025-06-04T00:10'))).toEqual(shiftsOf(open('2025-06-04T23:50')));
});

it.each(['olivia', 'marcus', 'liam'])('counts for %s what the lists list', (person) => {
  const viewer = open('2025-06-04T15:00').see(person);
  const asked = { fromDate: viewer.now - 7 * DAY, toDate: viewer.now + 20 * DAY };
  const lengthOf = (stats: EventStats) => selectByStats(viewer, stats, asked, {}).length;
  const manager = countForManager(viewer, asked, '');
  const employee = countForEmployee(viewer, asked, '');
  const past = countPast(viewer, asked);
  expect({
    open: manager.unfilledShifts,
    requests: manager.replacementRequests + manager.swapRequests,
    toApprove: manager.replacementRequestsToApprove + manager.swapRequestsToApprove,
    ending: manager.eventsRecExpireSoon,
    offered: employee.replacementInvitations + employee.swapInvitations,
    asked: employee.replacementRequests + employee.swapRequests,
    clocking: past.irregularClockingShifts + past.absentShifts,
  }).toEqual({
    open: lengthOf(EventStats.UnfilledShifts),
    requests: lengthOf(EventStats.ReplacementAndSwapRequests),
    toApprove: lengthOf(EventStats.ReplacementAndSwapRequestsToApprove),
    ending: lengthOf(EventStats.ExpiringSoon),
    offered: lengthOf(EventStats.UserReplacementSwapInvitations),
    asked: lengthOf(EventStats.UserRequests),
    clocking: lengthOf(EventStats.ClockingIssuesV2),
  });
});

it('shows an employee the team’s schedule without drafts, hours and money', () => {
  const viewer = open().see('liam');
  const { events, members } = showShifts(selectShifts(viewer, {}), viewer);
  const ofOthers = events.filter(({ memberId }) => memberId && memberId !== viewer.id);
  expect(ofOthers.length).toBeGreaterThan(50);
  expect(events.filter(({ isDraft }) => isDraft)).toEqual([]);
  expect(ofOthers.filter(({ clocking, premiums }) => clocking || premiums)).toEqual([]);
  expect(members.filter(({ hourlyWage }) => hourlyWage).map(({ _id }) => _id)).toEqual([viewer.id]);
});

it('gives the large company 20,000 shifts, of which a phone never gets all', () => {
  const { world, company, see } = open(undefined, 'markets');
  expect(shiftsOf({ world, company })).toHaveLength(20_000);
  expect(selectShifts(see('philippa'), {}).length).toBeGreaterThan(5_000);
});
