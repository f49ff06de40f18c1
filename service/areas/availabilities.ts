/*
 * Answers when members can work: their weekly availabilities, the exceptions for certain dates,
 * and the shifts that a change would affect. The latter are found by asking `isAvailable` twice,
 * without and with the change's id, and keeping shifts that were possible before and no longer
 * are. Lists are cut down to members the viewer knows, and the `show` functions shape the stored
 * records for that viewer.
 */
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
} from '@/model/scheduling/availability/endpoints';
import {
  availabilitiesOf,
  type Exception,
  exceptionIn,
  exceptionsOf,
  showException,
  showWeekly,
  type Weekly,
  weeklyAt,
  weeklyIn,
} from '../data/availabilities';
import { leaveOf, showLeave } from '../data/leave';
import { isAvailable, scheduleAvailabilitiesOf } from '../data/scheduleAvailabilities';
import { reassignable } from '../data/shifts/reassignable';
import type { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import type { Texts } from '../frame/languages';
import { found } from '../frame/Refusal';

/**
 * Keyed by language, as the banner picks its text with the language of the call.
 */
const deadlineNote: Texts = {
  en: 'The next schedule is made on Sunday.',
  fr: 'Le prochain horaire est fait dimanche.',
  es: 'El próximo horario se hace el domingo.',
};

/** The shifts for which the member has no time any more once the change counts. */
const impactedBy = ({ _id, memberId, fromDate, toDate }: Weekly | Exception, viewer: Viewer) =>
  reassignable(
    viewer,
    { memberId, fromDate: fromDate ?? undefined, toDate: toDate ?? undefined },
    ({ startsAt, endsAt }) =>
      isAvailable(viewer, memberId, startsAt, endsAt) &&
      !isAvailable(viewer, memberId, startsAt, endsAt, _id),
  );

const withRelations = { query: { includeRelationships: 'boolean' } } as const;

export const availabilities = [
  handle(availabilityEndpoints.getBanner, { query: { memberId: 'string' } }, (call) => ({
    changeDeadlineAt: availabilitiesOf(call).deadlineAt,
    deadlineNote: deadlineNote[call.language],
    availabilityApproval: true,
  })),
  handle(
    availabilityEndpoints.getScheduleAvailabilities,
    {
      body: {
        fromDate: 'number',
        toDate: 'number',
        'forMemberIds?': ['string'],
        timeZone: 'string',
        includeRelationships: 'boolean',
      },
    },
    (call) => {
      const { viewer } = call;
      // Without a list of ids, everybody in the company is meant. An empty list is kept as it is
      // and asks for nobody.
      const { forMemberIds = call.company.members.map(({ _id }) => _id) } = call.body;
      // Unknown ids are dropped silently instead of failing the call, so the answer may hold fewer
      // members than were asked for.
      const known = forMemberIds.filter((id) => viewer.findKnown(id));
      return scheduleAvailabilitiesOf(call, known, call.body);
    },
  ),

  handle(
    availabilityEndpoints.getWeekDays,
    { body: { from: 'number', forMemberIds: ['string'], includeRelationships: 'boolean' } },
    (call) => {
      const { viewer } = call;
      const { from, forMemberIds } = call.body;
      // Keeps the weeks that begin strictly after `from`. With from = 1000, one that begins at
      // 1001 is given and one at 1000 is not; one without a beginning counts as 0 and is left out.
      return availabilitiesOf(call)
        .weekly.filter(({ memberId }) => forMemberIds.includes(memberId))
        .filter(({ memberId, fromDate }) => (fromDate ?? 0) > from && viewer.findKnown(memberId))
        .map((weekly) => showWeekly(weekly, viewer));
    },
  ),
  handle(availabilityEndpoints.getWeekDayAvailability, withRelations, (call) =>
    showWeekly(weeklyIn(call), call.viewer),
  ),
  handle(availabilityEndpoints.getWeekDayAvailabilityImpacted, (call) =>
    impactedBy(weeklyIn(call), call.viewer),
  ),
  handle(
    memberAvailabilityEndpoints.getWeekDays,
    {
      query: { includeRelationships: 'boolean', 'from?': 'number' },
    },
    (call) => {
      const { viewer } = call;
      // A single member has to be known to the viewer, unlike in the lists, where unknown ones are
      // passed over.
      const { _id } = found(viewer.findKnown(call.params.memberId));
      // Without `from`, the week that counts now is shown. Since ?? replaces only a missing value,
      // a `from` of 0 is used as given.
      return showWeekly(found(weeklyAt(call, _id, call.query.from ?? viewer.now)), viewer);
    },
  ),

  handle(
    availabilityEndpoints.getDates,
    { body: { from: 'number', 'to?': 'number', forMemberIds: ['string'] } },
    (call) => {
      const { viewer } = call;
      // Infinity makes every comparison with an end that was left out come true, so the period
      // stays open.
      const { from, to = Infinity, forMemberIds } = call.body;
      // An unknown id becomes an empty list, which flatMap removes. Exceptions and leave are
      // matched against what remains, so neither shows up for a person the viewer does not know.
      const members = forMemberIds.flatMap((id) => viewer.findKnown(id) ?? []);
      const isTheirs = ({ memberId }: { memberId: string }) =>
        members.some(({ _id }) => _id === memberId);
      // Whatever overlaps the period is given, even in part, but touching is not enough. For 100
      // to 200, an entry from 150 to 250 is in, while 50 to 100 and 200 to 300 are out. Leave
      // follows the same rule, so both can be laid over one calendar.
      return {
        availabilities: exceptionsOf(call)
          .filter((one) => isTheirs(one) && one.fromDate < to && one.toDate > from)
          .map((exception) => showException(exception, viewer)),
        leaveRequests: leaveOf(call)
          .requests.filter((leave) => isTheirs(leave) && leave.from < to && leave.to > from)
          .map((leave) => showLeave(leave, viewer)),
        members,
      };
    },
  ),
  handle(availabilityEndpoints.getDateAvailability, withRelations, (call) =>
    showException(exceptionIn(call), call.viewer),
  ),
  handle(availabilityEndpoints.getDateAvailabilityImpacted, (call) =>
    impactedBy(exceptionIn(call), call.viewer),
  ),
];
