import { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import {
  LeaveRequestApprobation,
  LeaveRequestHoursCalculation,
} from '@/model/scheduling/leave/LeaveRequest';
import {
  LeaveRequestBankUnit,
  LeaveRequestReassignOption,
  type LeaveRequestType,
  LeaveRequestTypeIcon,
} from '@/model/scheduling/leave/LeaveRequestType';
import type { HolidayLeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { isBakery, memberIdOf } from './bakery';
import { atCompany, timeOf } from './calendar';
import type { Company } from './companies';
import { perCompany } from './perCompany';
import { showMember } from './sideLists';
import type { Viewer } from './Viewer';

export type Leave = Json<HolidayLeaveRequestWithRelations>;

const { APPROVED, DECLINED, PENDING } = LeaveRequestApprobation;

const types: Json<LeaveRequestType>[] = [
  {
    _id: 'vacation',
    names: { en: 'Vacation', fr: 'Vacances', es: 'Vacaciones' },
    bankUnit: LeaveRequestBankUnit.DAYS,
    paid: true,
    defaultReassignOption: LeaveRequestReassignOption.OPEN,
  },
  {
    _id: 'sick',
    names: { en: 'Sick leave', fr: 'Congé de maladie', es: 'Permiso por enfermedad' },
    icon: LeaveRequestTypeIcon.HOSPITAL,
    bankUnit: LeaveRequestBankUnit.HOURS,
    paid: true,
    forceReason: true,
    defaultReassignOption: LeaveRequestReassignOption.REPLACEMENT,
  },
  {
    _id: 'personal',
    names: { en: 'Unpaid leave', fr: 'Congé sans solde', es: 'Permiso no remunerado' },
    icon: LeaveRequestTypeIcon.MONEY,
    bankUnit: LeaveRequestBankUnit.HOURS,
    paid: false,
    hideBank: true,
    defaultReassignOption: LeaveRequestReassignOption.UNCHANGED,
  },
  {
    _id: 'holiday',
    names: { en: 'Public holiday', fr: 'Jour férié', es: 'Día festivo' },
    bankUnit: LeaveRequestBankUnit.DOLLARS,
    paid: true,
    forceTSL: true,
    defaultReassignOption: LeaveRequestReassignOption.CANCEL,
  },
];

type Entry = [
  person: string,
  typeId: string,
  /** Days from today. */
  from: number,
  to: number,
  approbation: LeaveRequestApprobation,
  more?: Partial<Leave>,
];

const entries: Entry[] = [
  ['liam', 'vacation', 20, 24, PENDING, { requestReason: 'Family in Cork', hoursToWithdraw: 5 }],
  ['sofia', 'vacation', 30, 37, PENDING, { requestReason: 'Boda de mi prima', hoursToWithdraw: 6 }],
  ['chloe', 'sick', -2, -1, APPROVED, { requestReason: 'Grippe', hoursToWithdraw: 15 }],
  ['samira', 'vacation', 12, 13, APPROVED, { note: 'Bon voyage!', hoursToWithdraw: 2 }],
  ['jean-philippe', 'vacation', -20, -16, APPROVED, { hoursToWithdraw: 5 }],
  [
    'diego',
    'personal',
    9,
    10,
    DECLINED,
    { declineReason: 'Inventario de fin de mes', hoursToWithdraw: 16 },
  ],
  [
    'ben',
    'holiday',
    15,
    15,
    APPROVED,
    {
      holidayId: 'national-holiday',
      hoursCalculation: LeaveRequestHoursCalculation.PRORATE,
      rate: 0.05,
      includeLeaves: true,
      includeOvertime: false,
      includePremiums: true,
      teamId: 'team-old-port',
      skillId: 'cashier',
      locationId: 'old-port',
    },
  ],
];

function createLeave(today: DateTime): Leave[] {
  const leave = entries.map(([person, typeId, from, to, approbation, more], index): Leave => {
    const memberId = memberIdOf(person);
    const manager = ['chloe', 'jean-philippe'].includes(person) ? 'genevieve' : 'marcus';
    const isHoliday = !!more?.holidayId;
    return {
      _id: `leave-${index + 1}`,
      memberId,
      typeId,
      from: today.plus({ days: from }).toMillis(),
      to: today.plus({ days: to }).endOf('day').toMillis(),
      fromAllDay: true,
      toAllDay: true,
      timeZone: today.zoneName ?? undefined,
      approbation,
      createdByMemberId: memberId,
      assignedManagerId: memberIdOf(manager),
      createdAt: today.minus({ days: 3 + index * 2 }).toMillis(),
      ...(approbation !== PENDING && {
        approvalUpdatedByMemberId: memberIdOf(manager),
        approvalUpdatedAt: today.minus({ days: 2 + index }).toMillis(),
        availableLeavesAtApprobation: 12,
      }),
      ...(isHoliday && {
        calculationFrom: today.minus({ weeks: 4 }).toMillis(),
        calculationTo: today.toMillis(),
      }),
      ...more,
    };
  });
  const morning = today.plus({ days: 6 });
  leave.push({
    _id: `leave-${leave.length + 1}`,
    memberId: memberIdOf('emma'),
    typeId: 'personal',
    from: timeOf(morning, '08:00'),
    to: timeOf(morning, '11:30'),
    fromAllDay: false,
    toAllDay: false,
    approbation: PENDING,
    requestReason: 'Citizenship ceremony',
    hoursToWithdraw: 3.5,
    createdByMemberId: memberIdOf('emma'),
    assignedManagerId: memberIdOf('marcus'),
    createdAt: today.minus({ days: 1 }).toMillis(),
  });
  return leave;
}

/** In a large company somebody always wants to be off. */
const createManyLeaves = ({ members }: Company, today: DateTime): Leave[] =>
  members
    .filter((_, index) => index % 20 === 1)
    .map(({ _id: memberId }, index) => ({
      _id: `leave-${index + 1}`,
      memberId,
      typeId: index % 4 ? 'vacation' : 'sick',
      from: today.plus({ days: 7 + index }).toMillis(),
      to: today
        .plus({ days: 7 + index + (index % 5) })
        .endOf('day')
        .toMillis(),
      fromAllDay: true,
      toAllDay: true,
      timeZone: today.zoneName ?? undefined,
      approbation: index % 3 ? PENDING : APPROVED,
      hoursToWithdraw: 1 + (index % 5),
      createdByMemberId: memberId,
      createdAt: today.minus({ days: 1 + (index % 30) }).toMillis(),
    }));

export const leaveOf = perCompany(({ world, company }) => {
  const today = atCompany(company, world.now()).startOf('day');
  return {
    types,
    requests: isBakery(company) ? createLeave(today) : createManyLeaves(company, today),
  };
});

/** A leave request with the people and the place it names. */
export function showLeave(leave: Leave, viewer: Viewer): Leave {
  const { members, teams, skills, locations } = viewer.company;
  const find = <T extends { _id: string }>(records: T[], id: string | undefined) =>
    records.find(({ _id }) => _id === id);
  const person = (id: string | undefined) => {
    const member = find(members, id);
    return member && showMember(member, viewer);
  };
  return {
    ...leave,
    type: find(types, leave.typeId),
    member: person(leave.memberId),
    createdByMember: person(leave.createdByMemberId),
    assignedManager: person(leave.assignedManagerId),
    approvalUpdatedByMember: person(leave.approvalUpdatedByMemberId),
    team: find(teams, leave.teamId),
    skill: find(skills, leave.skillId),
    location: find(locations, leave.locationId),
  };
}

type Period = Pick<Leave, 'from' | 'to' | 'fromAllDay' | 'toAllDay'> & { timeZone: string };

/** Whole days are the same days at the company, wherever somebody has picked them. */
export function placePeriod<Fields extends Period>(fields: Fields, company: Company): Fields {
  const there = company.group.timeZone ?? fields.timeZone;
  const read = (ms: number) =>
    DateTime.fromMillis(ms, { zone: fields.timeZone }).setZone(there, { keepLocalTime: true });
  return {
    ...fields,
    from: fields.fromAllDay ? read(fields.from).startOf('day').toMillis() : fields.from,
    to: fields.toAllDay ? read(fields.to).endOf('day').toMillis() : fields.to,
    timeZone: there,
  };
}

/** Days of vacation, hours of sick leave and so on: what a member has, and has planned to take. */
export function banksOf(memberId: string, viewer: Viewer, exceptId?: string) {
  const { requests } = leaveOf(viewer);
  const totals: Record<string, number> = { vacation: 12, sick: 40, holiday: 0 };
  return Object.fromEntries(
    Object.entries(totals).map(([typeId, totalBank]) => [
      typeId,
      {
        totalBank,
        approvedHoursInFuture: requests
          .filter((leave) => leave.memberId === memberId && leave.typeId === typeId)
          .filter(({ approbation, from }) => approbation === APPROVED && from > viewer.now)
          .filter(({ _id }) => _id !== exceptId)
          .reduce((sum, { hoursToWithdraw = 0 }) => sum + hoursToWithdraw, 0),
      },
    ]),
  );
}
