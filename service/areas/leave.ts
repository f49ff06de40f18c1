import { makeSearchable } from '@/model/collections/makeSearchable';
import { roundNumber } from '@/model/formatting/roundNumber';
import { fullNameOf } from '@/model/organisation/personNames';
import { type LeaveRequestBody, leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestBankUnit } from '@/model/scheduling/leave/LeaveRequestType';
import { isAskedFor } from '../data/isAskedFor';
import { banksOf, type Leave, leaveOf, placePeriod, showLeave } from '../data/leave';
import { payOf } from '../data/pay';
import { selectShifts } from '../data/shifts/selectShifts';
import type { Shift } from '../data/shifts/Shift';
import { shiftsOf } from '../data/shifts/shifts';
import { sumHours } from '../data/shifts/workingHours';
import type { Call } from '../frame/call';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import type { Texts } from '../frame/languages';
import { alreadyDecided, found, Refusal } from '../frame/Refusal';
import { filterFields } from './filterFields';

const endsTooSoon: Texts = {
  en: 'The leave must end after it starts.',
  fr: 'Le congé doit se terminer après son début.',
  es: 'El permiso debe terminar después de empezar.',
};
const tooMuch: Texts = {
  en: 'There is not that much leave left.',
  fr: 'Il ne reste pas autant de congé.',
  es: 'No queda tanto permiso.',
};

function leaveIn(call: Call<{ leaveRequestId: string }>): Leave {
  const leave = leaveOf(call).requests.find(({ _id }) => _id === call.params.leaveRequestId);
  return found(call.viewer.findKnown(leave?.memberId) && leave);
}

/** What can still be changed. */
function pendingIn(call: Call<{ leaveRequestId: string }>): Leave {
  const one = leaveIn(call);
  if (one.approbation !== LeaveRequestApprobation.PENDING) throw new Refusal(409, alreadyDecided);
  return one;
}

const period = {
  memberId: 'string',
  typeId: 'string',
  'from?': 'number',
  'to?': 'number',
  fromAllDay: 'boolean',
  toAllDay: 'boolean',
  timeZone: 'string',
} as const;
const fields = {
  ...period,
  'assignedManagerId?': 'string',
  'requestReason?': 'string',
  'hoursToWithdraw?': 'number',
  'teamId?': 'string',
  'skillId?': 'string',
  'locationId?': 'string',
} as const;

/** What a changed request no longer says. */
const emptied: Partial<Leave> = {
  assignedManagerId: undefined,
  hoursToWithdraw: undefined,
  teamId: undefined,
  skillId: undefined,
  locationId: undefined,
};

/** The fields as they are stored. */
function readFields({ body, company, viewer }: Call<object, undefined, LeaveRequestBody>) {
  found(viewer.findKnown(body.memberId));
  const { from = 0, to = from } = body;
  const placed = placePeriod({ ...body, from, to }, company);
  if (placed.to <= placed.from) throw new Refusal(400, endsTooSoon);
  return placed;
}

/** The part of a shift that falls into the leave: half a day off takes half a day. */
const shareOf = ({ startsAt, endsAt }: Shift, { from, to }: { from: number; to: number }) =>
  (Math.min(endsAt, to) - Math.max(startsAt, from)) / (endsAt - startsAt);

export const leave = [
  handle(
    leaveRequestEndpoints.getAll,
    {
      body: {
        'from?': 'number',
        'to?': 'number',
        'sort?': { from: oneOf(-1) },
        'approbations?': [oneOf(...Object.values(LeaveRequestApprobation))],
        'q?': 'string',
        skip: 'number',
        take: 'number',
        ...filterFields,
      },
    },
    (call) => {
      const { viewer } = call;
      const { from = 0, to = Infinity, approbations, q = '', skip, take } = call.body;
      const search = makeSearchable(q);
      const matching = leaveOf(call)
        .requests.filter((one) => {
          const member = viewer.findKnown(one.memberId);
          return (
            member &&
            one.from < to &&
            one.to > from &&
            makeSearchable(fullNameOf(member)).includes(search) &&
            isAskedFor(member, call.body)
          );
        })
        .sort((a, b) => b.from - a.from);
      const count = (approbation: LeaveRequestApprobation) =>
        matching.filter((one) => one.approbation === approbation).length;
      return {
        data: matching
          .filter(({ approbation }) => !approbations || approbations.includes(approbation))
          .slice(skip, skip + take)
          .map((one) => showLeave(one, viewer)),
        pendingTotal: count(LeaveRequestApprobation.PENDING),
        approvedTotal: count(LeaveRequestApprobation.APPROVED),
        declinedTotal: count(LeaveRequestApprobation.DECLINED),
      };
    },
  ),
  handle(leaveRequestEndpoints.get, (call) => showLeave(leaveIn(call), call.viewer)),
  handle(
    leaveRequestEndpoints.getTypes,
    { query: { 'memberId?': 'string', withDeleted: 'boolean' } },
    (call) => leaveOf(call).types,
  ),

  handle(leaveRequestEndpoints.getImpacted, { body: period }, (call) => {
    const { memberId, typeId, from = 0, to = from } = call.body;
    const type = found(leaveOf(call).types.find(({ _id }) => _id === typeId));
    const whole = placePeriod({ ...call.body, from, to }, call.company);
    // Also those that nobody but the managers can see yet.
    const missed = shiftsOf(call.viewer).filter(
      (shift) =>
        shift.memberId === memberId &&
        !shift.isCancelled &&
        shift.startsAt < whole.to &&
        shift.endsAt > whole.from,
    );
    const isInDays = type.bankUnit === LeaveRequestBankUnit.DAYS;
    const toDeduce = missed.reduce(
      (sum, shift) => sum + shareOf(shift, whole) * (isInDays ? 1 : sumHours([shift])),
      0,
    );
    return { toDeduce: roundNumber(toDeduce, 2) };
  }),
  handle(
    leaveRequestEndpoints.getBankWarning,
    {
      query: {
        memberId: 'string',
        typeId: 'string',
        'amountToWithdraw?': 'number',
        'leaveRequestId?': 'string',
      },
    },
    (call) => {
      const { memberId, typeId, amountToWithdraw = 0, leaveRequestId } = call.query;
      const bank = banksOf(memberId, call.viewer, leaveRequestId)[typeId];
      const isTooMuch = bank && amountToWithdraw > bank.totalBank - bank.approvedHoursInFuture;
      return { warning: isTooMuch ? tooMuch[call.language] : undefined };
    },
  ),
  handle(leaveRequestEndpoints.getHolidayEstimate, (call) => {
    const { viewer } = call;
    const { memberId, rate = 0, calculationFrom, calculationTo } = leaveIn(call);
    const earned = selectShifts(
      viewer,
      { fromDate: calculationFrom, toDate: calculationTo },
      { forMemberIds: [memberId] },
    ).reduce((sum, shift) => sum + payOf(shift, viewer).paidAmount, 0);
    return { hoursToWithdraw: Math.round(earned * rate * 100) / 100 };
  }),

  handle(
    leaveRequestEndpoints.create,
    { body: { ...fields, 'approbation?': oneOf(...Object.values(LeaveRequestApprobation)) } },
    (call) => {
      const { viewer } = call;
      const { approbation = LeaveRequestApprobation.PENDING } = call.body;
      const isDecided = approbation !== LeaveRequestApprobation.PENDING;
      if (isDecided && !viewer.answersFor(call.body.memberId))
        throw new Refusal(403, 'Managers decide');
      const { requests } = leaveOf(call);
      requests.push({
        ...readFields(call),
        _id: `leave-${requests.length + 1}-${viewer.now}`,
        approbation,
        createdAt: viewer.now,
        createdByMemberId: viewer.id,
        ...(isDecided && { approvalUpdatedAt: viewer.now, approvalUpdatedByMemberId: viewer.id }),
      });
    },
  ),
  handle(leaveRequestEndpoints.update, { body: fields }, (call) =>
    Object.assign(pendingIn(call), emptied, readFields(call)),
  ),
  handle(
    leaveRequestEndpoints.updateStatus,
    {
      body: {
        approbation: oneOf(...Object.values(LeaveRequestApprobation)),
        'declineReason?': 'string',
        'note?': 'string',
      },
    },
    (call) => {
      const { viewer } = call;
      const one = pendingIn(call);
      if (!viewer.answersFor(one.memberId)) throw new Refusal(403, 'Managers decide');
      const { totalBank = 0, approvedHoursInFuture = 0 } =
        banksOf(one.memberId, viewer)[one.typeId] ?? {};
      return Object.assign(one, call.body, {
        approvalUpdatedAt: viewer.now,
        approvalUpdatedByMemberId: viewer.id,
        availableLeavesAtApprobation: totalBank - approvedHoursInFuture,
      });
    },
  ),
  handle(leaveRequestEndpoints.deleteLeaveRequest, (call) => {
    const { requests } = leaveOf(call);
    requests.splice(requests.indexOf(pendingIn(call)), 1);
  }),
];
