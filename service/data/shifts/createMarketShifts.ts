import type { DateTime } from 'luxon';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { MINUTE } from '../../frame/durations';
import { spanOf } from '../calendar';
import type { Company } from '../companies';
import { punch } from './punches';
import { createShift, type Shift } from './Shift';

const hours = [
  ['06:00', '14:00'],
  ['08:00', '16:30'],
  ['14:00', '22:00'],
  ['22:00', '06:00'],
] as const;

const DAYS = 14;
const { Needs_approval, Refused, Waiting } = EventAnswerStatus;

/** Two weeks in which each of 2,000 people works five days a week; some of the shifts are open. */
export function createMarketShifts(company: Company, today: DateTime): Shift[] {
  const { members, group } = company;
  const shifts: Shift[] = [];
  for (let number = 0; number < DAYS; number++) {
    const day = today.plus({ days: number - DAYS / 2 });
    const spans = hours.map(([from, to]) => spanOf(day, from, to));

    for (const [index, member] of members.entries()) {
      const span = spans[index % spans.length];
      if (!span || (index + number) % 7 > 4) continue;
      const { _id: memberId, teamIds: [teamId = 'team-0'] = [] } = member;
      const isOpen = member.isAdmin || (index + number) % 12 === 0;
      const shift = createShift({
        _id: `shift-${shifts.length + 1}`,
        ...span,
        timeZone: group.timeZone,
        teamId,
        skillId: member.skillIds?.[0] ?? 'skill-0',
        locationId: member.locationIds?.[0] ?? 'shop-0',
        subLocationId: company.subLocations[index % 3]?._id,
        createdByMemberId: members[0]?._id,
      });
      if (isOpen) shift.request = askColleague(shift, members[index + 1]?._id ?? memberId);
      else shift.memberId = memberId;
      if (!isOpen && span.startsAt < today.toMillis()) punch(shift, index + number, company);
      shifts.push(shift);
    }
  }
  const wanted = shifts.find(
    ({ request, startsAt }) => request && startsAt > today.plus({ days: 2 }).toMillis(),
  );
  if (wanted?.request) wanted.request.answers = askEverybody(wanted, company);
  return shifts;
}

const said = [Waiting, Refused, Needs_approval, Waiting, Refused];

/** Hundreds of people were invited to one shift. */
const askEverybody = ({ _id, createdAt }: Shift, { members }: Company) =>
  members.slice(-400).map((member, index) => ({
    _id: `${_id}-${index + 1}`,
    memberId: member._id,
    status: said[index % said.length] ?? Waiting,
    createdAt,
    updatedAt: createdAt + index * MINUTE,
  }));

const askColleague = ({ _id, createdAt }: Shift, memberId: string): Shift['request'] => ({
  type: EventRequestType.OpenShift,
  openShiftCount: 1,
  answers: [{ _id: `${_id}-1`, memberId, status: Waiting, createdAt }],
});
