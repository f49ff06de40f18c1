import { makeSearchable } from '@/model/organisation/makeSearchable';
import { fullNameOf } from '@/model/organisation/personNames';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestBankUnit } from '@/model/scheduling/leave/LeaveRequestType';
import { banksOf, type Leave, leaveOf, showLeave } from '../data/leave';
import { payOf } from '../data/pay';
import { selectShifts } from '../data/shifts/selectShifts';
import { sumHours } from '../data/shifts/workingHours';
import { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import type { Texts } from '../frame/languages';
import { found } from '../frame/Refusal';
import { filterFields } from './filterFields';

const tooMuch: Texts = {
  en: 'There is not that much leave left.',
  fr: 'Il ne reste pas autant de congé.',
  es: 'No queda tanto permiso.',
};

function leaveIn(call: Call<{ leaveRequestId: string }>, viewer: Viewer): Leave {
  const leave = leaveOf(call).requests.find(({ _id }) => _id === call.params.leaveRequestId);
  return found(viewer.findKnown(leave?.memberId) && leave);
}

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
      const viewer = new Viewer(call);
      const { from = 0, to = Infinity, approbations, q = '', skip, take } = call.body;
      const { forMemberIds, forTeamIds, memberTypeIds } = call.body;
      const search = makeSearchable(q);
      const matching = leaveOf(call)
        .requests.filter((one) => {
          const member = viewer.findKnown(one.memberId);
          return (
            member &&
            one.from < to &&
            one.to > from &&
            makeSearchable(fullNameOf(member)).includes(search) &&
            (!forMemberIds?.length || forMemberIds.includes(member._id)) &&
            (!forTeamIds?.length || forTeamIds.some((id) => member.teamIds?.includes(id))) &&
            (!memberTypeIds?.length || memberTypeIds.includes(member.typeId ?? ''))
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
  handle(leaveRequestEndpoints.get, (call) => {
    const viewer = new Viewer(call);
    return showLeave(leaveIn(call, viewer), viewer);
  }),
  handle(
    leaveRequestEndpoints.getTypes,
    { query: { 'memberId?': 'string', withDeleted: 'boolean' } },
    (call) => leaveOf(call).types,
  ),

  handle(
    leaveRequestEndpoints.getImpacted,
    {
      body: {
        memberId: 'string',
        typeId: 'string',
        'from?': 'number',
        'to?': 'number',
        fromAllDay: 'boolean',
        toAllDay: 'boolean',
        timeZone: 'string',
      },
    },
    (call) => {
      const { memberId, typeId, from, to } = call.body;
      const type = found(leaveOf(call).types.find(({ _id }) => _id === typeId));
      const missed = selectShifts(
        new Viewer(call),
        { fromDate: from, toDate: to },
        { forMemberIds: [memberId] },
      );
      const isInDays = type.bankUnit === LeaveRequestBankUnit.DAYS;
      return { toDeduce: isInDays ? missed.length : sumHours(missed) };
    },
  ),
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
      const { memberId, typeId, amountToWithdraw = 0 } = call.query;
      const bank = banksOf(memberId, new Viewer(call))[typeId];
      const isTooMuch = bank && amountToWithdraw > bank.totalBank - bank.approvedHoursInFuture;
      return { warning: isTooMuch ? tooMuch[call.language] : undefined };
    },
  ),
  handle(leaveRequestEndpoints.getHolidayEstimate, (call) => {
    const viewer = new Viewer(call);
    const { memberId, rate = 0, calculationFrom, calculationTo } = leaveIn(call, viewer);
    const earned = selectShifts(
      viewer,
      { fromDate: calculationFrom, toDate: calculationTo },
      { forMemberIds: [memberId] },
    ).reduce((sum, shift) => sum + payOf(shift, viewer).paidAmount, 0);
    return { hoursToWithdraw: Math.round(earned * rate * 100) / 100 };
  }),
];
