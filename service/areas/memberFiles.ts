import { memberEndpoints } from '@/model/organisation/members/endpoints';
import {
  memberQualificationEndpoints,
  qualificationEndpoints,
} from '@/model/organisation/qualifications/endpoints';
import { MemberTypeStatus } from '@/model/organisation/members/MemberType';
import { memberTypes } from '../data/employment';
import { banksOf } from '../data/leave';
import { memberFilesOf } from '../data/memberFiles';
import { applicableQualifications, qualificationsOf } from '../data/qualifications';
import { selectShifts } from '../data/shifts/selectShifts';
import { showShift } from '../data/shifts/showShifts';
import { workingHoursIn } from '../data/shifts/workingHours';
import { showMember, sideListsFor } from '../data/sideLists';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';

/** The id in the path, if the member's file is open to the one who asks. */
const knownIdIn = ({ params, viewer }: Call<{ memberId: string }>) =>
  found(viewer.findKnown(params.memberId))._id;

/** What belongs to one member. */
export const memberFiles = [
  handle(memberEndpoints.getTypes, { query: { 'withDeleted?': 'boolean' } }, ({ query }) => ({
    memberTypes: memberTypes.filter(
      ({ status }) => query.withDeleted || status === MemberTypeStatus.ACTIVE,
    ),
  })),
  handle(memberEndpoints.getInfo, (call) => memberFilesOf(call)(knownIdIn(call)).info),
  handle(
    memberEndpoints.updateInfo,
    {
      body: {
        'birthday?': 'string',
        'birthdayAt?': 'number',
        'homeAddress?': {
          'line1?': 'string',
          'line2?': 'string',
          'city?': 'string',
          'state?': 'string',
          'postalCode?': 'string',
          'country?': 'string',
        },
        'primaryEmergencyContactName?': 'string',
        'primaryEmergencyContactPhone?': 'string',
        'primaryEmergencyContactNote?': 'string',
        'secondaryEmergencyContactName?': 'string',
        'secondaryEmergencyContactPhone?': 'string',
        'secondaryEmergencyContactNote?': 'string',
      },
    },
    (call) => Object.assign(memberFilesOf(call)(knownIdIn(call)).info, call.body),
  ),
  handle(
    memberEndpoints.getFutureType,
    (call) => memberFilesOf(call)(knownIdIn(call)).futureType ?? null,
  ),
  handle(memberEndpoints.getClockingNotes, (call) => {
    const { viewer } = call;
    const events = selectShifts(viewer, {}, { forMemberIds: [knownIdIn(call)] })
      .filter(({ clocking }) => clocking?.note)
      .map((shift) => showShift(shift, viewer));
    return { events, members: sideListsFor(events, viewer).members };
  }),

  // These two tell of the one who asks, whoever is in the path.
  handle(memberEndpoints.getTeams, ({ company, member, params }) =>
    company.teams.filter(
      ({ _id, skillIds }) =>
        skillIds.includes(params.skillId) && (member.isAdmin || member.teamIds?.includes(_id)),
    ),
  ),
  handle(memberEndpoints.getLocations, ({ company, member }) =>
    company.locations.filter(({ _id }) => member.isAdmin || member.locationIds?.includes(_id)),
  ),

  handle(memberEndpoints.getManagers, (call) => {
    const { members } = call.company;
    const { teamIds = [] } = found(members.find(({ _id }) => _id === call.params.memberId));
    const { viewer } = call;
    return members
      .filter(({ managedTeamIds }) => managedTeamIds?.some((id) => teamIds.includes(id)))
      .map((manager) => showMember(manager, viewer));
  }),
  handle(memberEndpoints.getTimeBanks, (call) => banksOf(knownIdIn(call), call.viewer)),
  handle(
    memberEndpoints.getWorkingHours,
    { query: { dateInWeek: 'number', timeZoneOffset: 'number' } },
    (call) => workingHoursIn(call, call.params.memberId, call.query.dateInWeek),
  ),

  handle(memberQualificationEndpoints.get, (call) => {
    const { byMember, qualifications } = qualificationsOf(call);
    const memberQualifications = byMember[call.params.memberId] ?? [];
    const isHeld = ({ _id }: { _id: string }) =>
      memberQualifications.some(({ qualificationId }) => qualificationId === _id);
    return { memberQualifications, qualifications: qualifications.filter(isHeld) };
  }),
  handle(
    qualificationEndpoints.getApplicable,
    { body: { teamId: 'string', skillId: 'string', 'locationId?': 'string' } },
    (call) => applicableQualifications(call, call.body),
  ),
];
