import type { Json } from '@/http/Json';
import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { Company } from '../data/companies';
import { permit } from '../data/shifts/actionRules';
import { shiftsInScope } from '../data/shifts/series';
import type { Shift } from '../data/shifts/Shift';
import { showShift } from '../data/shifts/showShifts';
import type { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { found, Refusal } from '../frame/Refusal';
import { shiftIn } from './shifts';

export function requireMembers({ members }: Company, memberIds: string[]): void {
  if (!memberIds.length)
    throw new Refusal(400, {
      en: 'Choose an employee.',
      fr: 'Choisissez un employé.',
      es: 'Elija un empleado.',
    });
  for (const id of memberIds) found(members.find(({ _id }) => _id === id));
}

/**
 * The shift in the path, with those of its series that the scope names and with which the same is
 * possible. Refuses whoever may not do it, or comes too late.
 */
export function findShifts(
  call: Call<{ eventId: string }>,
  code: EventActionCode,
  scope: RecurrenceRequest = {},
) {
  const { viewer } = call;
  const shift = shiftIn(call);
  const shifts = shiftsInScope(code, shift, scope, viewer);
  for (const one of shifts) permit(code, one, viewer);
  return { viewer, shift, shifts };
}

/** Does something to these shifts, and notes who did it. */
export function changeShifts(
  call: Call<{ eventId: string }>,
  code: EventActionCode,
  change: (shift: Shift, viewer: Viewer) => void,
  scope?: RecurrenceRequest,
): Json<ScheduleEvent> {
  const { viewer, shift, shifts } = findShifts(call, code, scope);
  for (const one of shifts) {
    change(one, viewer);
    Object.assign(one, { updatedAt: viewer.now, updatedByMemberId: viewer.id });
  }
  return showShift(shift, viewer);
}
