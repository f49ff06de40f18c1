/*
 * Creates shifts from the body of a request and offers them to people. The viewer's right and the
 * body's values are checked before anything is stored, so a refused request leaves no shift
 * behind. Each shift is then stored, repeated if there is a rule, and every one of its series is
 * offered separately, on the market, to members, or both.
 */
import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { CreateEventRequest } from '@/model/scheduling/event/eventRequests';
import { MINUTE } from '../../frame/durations';
import { found, Refusal } from '../../frame/Refusal';
import { settingsOf } from '../groupSettings';
import type { Viewer } from '../Viewer';
import { readSettings, readTasks } from './editShift';
import { publishToMarket } from './publishToMarket';
import { repeatShift } from './series';
import { createShift, type Shift } from './Shift';
import { shiftsOf } from './shifts';
import { invite, inviteNext } from './staffShift';

/** In some teams employees create shifts for themselves. */
function permitToPlan({ teamId = '', memberIds }: Json<CreateEventRequest>, viewer: Viewer): void {
  const { emplCanCreateShift } = settingsOf(viewer.company).employeesTeamIds;
  // The joined list equals the viewer's id only if the viewer is its one member. An empty list
  // gives "", so a shift without a member can be created only by somebody who leads the team.
  const isOwn = memberIds.join() === viewer.id && viewer.belongsTo(teamId);
  if (!viewer.leads(teamId) && !(isOwn && emplCanCreateShift.includes(teamId)))
    throw new Refusal(403, {
      en: 'You are not allowed to create this shift.',
      fr: 'Vous n’êtes pas autorisé à créer ce quart.',
      es: 'No tiene permiso para crear este turno.',
    });
}

/** Creates a shift for each member, or one that is offered; with a rule, a series of each. */
export function planShift(body: Json<CreateEventRequest>, viewer: Viewer): void {
  const { company, now, id } = viewer;
  const { startsAt, endsAt, skillId, locationId, rrule, memberIds } = body;
  const team = found(company.teams.find(({ _id }) => _id === body.teamId));
  permitToPlan(body, viewer);
  // A skill is required and has to be one of the team's; a location may be left out. A shift that
  // ends at the moment it starts is refused.
  const fits =
    endsAt > startsAt &&
    !!skillId &&
    team.skillIds.includes(skillId) &&
    (!locationId || team.locationIds.includes(locationId));
  if (!fits) throw new Refusal(400, 'The times or the place of this shift are not possible');

  const { publish, openShiftCount, toReplaceMemberId, standbyExpireInM } = body;
  const { excludedMemberIds, extraMemberIds, prefMemberIds } = body;
  // Without members the loop still runs once, with an undefined member, and makes one unstaffed
  // shift. Two members and a rule make two shifts with a series each.
  for (const memberId of memberIds.length ? memberIds : [undefined]) {
    const type = EventRequestType.OpenShift;
    // The conditional spreads leave a field out altogether where it does not apply. The request
    // exists only for internal publishing, and offer relies on that to decide whether to invite.
    const shift = createShift({
      _id: randomUUID(),
      type: body.type,
      startsAt,
      endsAt,
      timeZone: body.timeZone,
      teamId: team._id,
      skillId,
      locationId,
      subLocationId: body.subLocationId,
      rrule,
      memberId,
      note: body.note || undefined,
      noteMemberId: body.note ? id : undefined,
      internalNote: body.internalNote || undefined,
      internalNoteMemberId: body.internalNote ? id : undefined,
      hideEndsAt: body.hideEndsAt,
      isDraft: body.isDraft,
      isStandby: body.isStandby,
      ...(standbyExpireInM !== null && {
        standbyExpireInM,
        standbyExpiresAt: now + standbyExpireInM * MINUTE,
      }),
      premiums: body.premiums,
      tasks: readTasks(body.tasks ?? []),
      qualifications: body.qualifications,
      settings: readSettings(body.settings),
      createdAt: now,
      createdByMemberId: id,
      ...(toReplaceMemberId && {
        initialRequestInfo: { type: EventRequestType.Replacement, memberId: toReplaceMemberId },
      }),
      ...(publish?.internal && {
        request: { type, openShiftCount, excludedMemberIds, extraMemberIds, prefMemberIds },
      }),
    });
    shiftsOf(viewer).push(shift);
    const series = [shift, ...(rrule ? repeatShift(shift, viewer) : [])];
    for (const one of series) offer(one, body, viewer);
  }
}

function offer(shift: Shift, body: Json<CreateEventRequest>, viewer: Viewer): void {
  // This comes before the return below, so a draft, or a shift without an internal request, gets
  // its market request too; for a draft it is inactive.
  if (body.publish?.external) publishToMarket(shift, viewer, body.marketSettings);
  if (!shift.request || shift.isDraft) return;
  inviteNext(shift, viewer);
  // The extra members are invited on top of those inviteNext finds, and only after them.
  const extra = body.extraMemberIds.map((memberId) => ({ memberId }));
  if (extra.length) invite(shift, extra, viewer);
}
