import type { Json } from '@/http/Json';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { fullNameOf } from '@/model/organisation/personNames';
import {
  type GetMemberAffinitiesRequest,
  invitationEndpoints,
  swapEndpoints,
} from '@/model/scheduling/invitation/endpoints';
import {
  InvitationPhaseMode,
  type InvitationRule,
  InvitationSortProperty,
} from '@/model/scheduling/invitation/InvitationRule';
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { createAffinities } from '../data/affinities';
import { reassignable } from '../data/shifts/reassignable';
import { recurrenceOptionsOf } from '../data/shifts/recurrenceOptions';
import { selectShifts } from '../data/shifts/selectShifts';
import { showShifts } from '../data/shifts/showShifts';
import { findSubstitutes } from '../data/shifts/staffShift';
import { sideListsFor } from '../data/sideLists';
import type { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { editFields, scopeFields } from './shiftFields';
import { findShift, shiftIn } from './shifts';

const limits = { invitationsLimit: 25 };

const rules: Json<InvitationRule>[] = [
  {
    _id: 'rule-classic',
    names: { en: 'Everybody at once', fr: 'Tout le monde à la fois', es: 'Todos a la vez' },
    inviteSortProperty: InvitationSortProperty.WORKING_HOURS,
    mode: InvitationPhaseMode.CLASSIC,
  },
  {
    _id: 'rule-phases',
    names: {
      en: 'Regular staff first',
      fr: 'Personnel régulier d’abord',
      es: 'Primero el personal fijo',
    },
    subsMinRating: 6,
    inviteSortProperty: InvitationSortProperty.HIRING_DATE,
    mode: InvitationPhaseMode.CUSTOM,
    customPhaseConditions: [{ memberTypeIds: ['full-time'] }, { memberTypeIds: ['part-time'] }],
  },
];

const shiftFields = {
  'eventId?': 'string',
  startsAt: 'number',
  endsAt: 'number',
  'teamId?': 'string',
  'skillId?': 'string',
  'locationId?': 'string',
  'rrule?': 'string',
  timeZone: 'string',
  locale: 'string',
  'invitationRuleId?': 'string',
  'minimumRating?': 'number',
  'qualifications?': [{ _id: 'string' }],
  'memberIdsToExclude?': ['string'],
  'settings?': { breakPeriodInM: 'number' },
  'recommendedOnly?': 'boolean',
  'isReplacement?': 'boolean',
} as const;

/** Everybody whom the search means, those who fit best first. */
function findAffinities(viewer: Viewer, asked: Json<GetMemberAffinitiesRequest>) {
  const search = makeSearchable(asked.q);
  const { memberIdsToExclude = [], memberIdsToInclude = [] } = asked;
  const rule = rules.find(({ _id }) => _id === asked.invitationRuleId);
  const byHours = rule?.inviteSortProperty === InvitationSortProperty.WORKING_HOURS;
  const rank = (one: Json<MemberAffinity>) =>
    Number(one.fitsAll) + Number(one.fitsAllWithFallbacks);
  return viewer.company.members
    .filter(({ _id }) => !memberIdsToExclude.includes(_id))
    .filter(
      (member) =>
        memberIdsToInclude.includes(member._id) ||
        makeSearchable(fullNameOf(member)).includes(search),
    )
    .map(createAffinities(asked, viewer))
    .map((one) => ({ ...one, phaseValue: byHours ? one.weekWorkingHours : undefined }))
    .sort((a, b) => rank(b) - rank(a) || (a.phaseValue ?? 0) - (b.phaseValue ?? 0));
}

/** Finding people for a shift, and shifts for people. */
export const staffing = [
  handle(invitationEndpoints.getAllRules, () => rules),
  handle(invitationEndpoints.getRule, ({ params }) =>
    found(rules.find(({ _id }) => _id === params.ruleId)),
  ),
  handle(invitationEndpoints.findAvailableMembers, { body: shiftFields }, (call) => {
    const { viewer } = call;
    const { eventId = '', isReplacement } = call.body;
    const affinities = findAffinities(viewer, { ...call.body, q: '' });
    return {
      recommendedMembers: isReplacement
        ? findSubstitutes(findShift(viewer, eventId), viewer)
        : affinities
            .filter(({ fitsAll }) => fitsAll)
            .map(({ member }) => member)
            .slice(0, limits.invitationsLimit),
      otherMemberAffinities: call.body.recommendedOnly
        ? []
        : affinities.filter(({ fitsAll }) => !fitsAll),
      limits,
    };
  }),
  handle(
    invitationEndpoints.getAffinities,
    {
      body: {
        ...shiftFields,
        q: 'string',
        'memberIdsToInclude?': ['string'],
        'forTeamIds?': ['string'],
        'forSkillIds?': ['string'],
        'forLocationIds?': ['string'],
        'includeNotAvailable?': 'boolean',
        'includeConflictingSchedule?': 'boolean',
        'includeExceedingMaxHours?': 'boolean',
      },
    },
    (call) => {
      const { viewer } = call;
      const affinities = findAffinities(viewer, call.body);
      const { teams, skills, locations } = sideListsFor(affinities, viewer);
      return { affinities, teams, skills, locations, limits };
    },
  ),
  handle(
    invitationEndpoints.getAffinity,
    { query: { memberId: 'string', locale: 'string', 'skipEventId?': 'string' } },
    (call) => {
      const { viewer } = call;
      const { _id: eventId, ...shift } = shiftIn(call);
      const member = found(call.company.members.find(({ _id }) => _id === call.query.memberId));
      return createAffinities({ ...shift, eventId }, viewer, call.query.skipEventId)(member);
    },
  ),
  handle(invitationEndpoints.getNextSubstitutes, { query: { withLimits: 'boolean' } }, (call) => {
    const { viewer } = call;
    const shift = shiftIn(call);
    return { members: shift.request?.answers ? findSubstitutes(shift, viewer) : [], limits };
  }),

  handle(
    swapEndpoints.findAvailableEvents,
    { query: { q: 'string', 'fromDate?': 'number', 'toDate?': 'number' } },
    (call) => {
      const { viewer } = call;
      const own = shiftIn(call);
      const search = makeSearchable(call.query.q);
      const named = new Set(
        call.company.members
          .filter((member) => makeSearchable(fullNameOf(member)).includes(search))
          .map(({ _id }) => _id),
      );
      const { fromDate = viewer.now, toDate } = call.query;
      const candidates = selectShifts(viewer, { fromDate, toDate }).filter(
        (shift) =>
          shift.memberId !== own.memberId &&
          named.has(shift.memberId ?? '') &&
          shift.skillId === own.skillId &&
          shift.startsAt > viewer.now &&
          !shift.isCancelled &&
          !shift.isDraft &&
          !shift.request,
      );
      return showShifts(candidates, viewer);
    },
  ),

  handle(
    eventEndpoints.getToReassign,
    {
      query: {
        memberId: 'string',
        'fromDate?': 'number',
        'toDate?': 'number',
        splitRecurrence: 'boolean',
        optimizedRelations: 'boolean',
        optimizeRecurrence: 'boolean',
        timeZone: 'string',
      },
    },
    (call) => reassignable(call.viewer, call.query),
  ),
  handle(
    eventEndpoints.getRecurrenceOptions,
    {
      body: {
        action: 'string',
        'payload?': { ...editFields, ...scopeFields },
        includeErrors: 'boolean',
      },
    },
    (call) => recurrenceOptionsOf(shiftIn(call), call.body.action, call.viewer, call.body.payload),
  ),
];
