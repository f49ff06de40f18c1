import { randomUUID } from 'node:crypto';
import type {
  CreateTimeEntryBody,
  UpdateTimeEntryBody,
} from '@/model/scheduling/clocking/endpoints';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { Refusal } from '../../frame/Refusal';
import { settingsOf } from '../groupSettings';
import type { Viewer } from '../Viewer';
import { correctHours } from './correctHours';
import { createShift, type Shift } from './Shift';
import { shiftsOf } from './shifts';

const notAllowed = new Refusal(403, {
  en: 'In this team, managers enter the hours.',
  fr: 'Dans cette équipe, les gestionnaires inscrivent les heures.',
  es: 'En este equipo, los gerentes registran las horas.',
});
const closed = new Refusal(400, {
  en: 'The hours of this shift are already paid.',
  fr: 'Les heures de ce quart sont déjà payées.',
  es: 'Las horas de este turno ya están pagadas.',
});

/** Work that somebody enters afterwards is a shift with its hours. */
export function createTimeEntry(body: CreateTimeEntryBody, viewer: Viewer): void {
  const { note, settings, ...entry } = body;
  const { emplCanCreateTimeEntry, timeEntryApproval } = settingsOf(viewer.company).employeesTeamIds;
  const isLed = viewer.leads(body.teamId);
  const isOwn = body.memberId === viewer.id && viewer.belongsTo(body.teamId);
  if (!isLed && !(isOwn && emplCanCreateTimeEntry.includes(body.teamId))) throw notAllowed;

  const shift = createShift({
    _id: randomUUID(),
    ...entry,
    fromTimeEntry: true,
    settings: { ...settings, extraPaidTimeInM: 0, paidBreaks: [] },
    timeZone: viewer.company.group.timeZone,
    createdAt: viewer.now,
    createdByMemberId: viewer.id,
    seenAt: viewer.now,
    ...(note && { note, noteMemberId: viewer.id }),
    ...(!isLed &&
      timeEntryApproval.includes(body.teamId) && {
        approvalState: { status: ApprovalStatus.NEEDS_APPROVAL },
      }),
  });
  shiftsOf(viewer).push(correctHours(shift, {}, viewer));
}

export function updateTimeEntry(shift: Shift, body: UpdateTimeEntryBody, viewer: Viewer): void {
  if (shift.memberId !== viewer.id && !viewer.leads(shift.teamId)) throw notAllowed;
  if (shift.clocking?.locked) throw closed;
  const { inAt: startsAt, outAt: endsAt, inNote, outNote, ...lengths } = body;
  const { clocking } = correctHours(shift, { startsAt, endsAt, ...lengths }, viewer);
  shift.clocking = {
    ...clocking,
    in: { ...clocking?.in, note: inNote || undefined },
    out: { ...clocking?.out, note: outNote || undefined },
  };
}
