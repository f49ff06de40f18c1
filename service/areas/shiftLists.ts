import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventReassignParams } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { permit, tooLate } from '../data/shifts/actionRules';
import { isLastOfSeries, renewSeries } from '../data/shifts/series';
import { startReplacement } from '../data/shifts/replacements';
import type { Shift } from '../data/shifts/Shift';
import { shiftsOf } from '../data/shifts/shifts';
import { giveTo, openUp } from '../data/shifts/staffShift';
import type { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import { findShift } from './shifts';

const { CANCEL_EVENT, DELETE_EVENT, EDIT_EVENT, REASSIGN } = EventActionCode;

/** The shift with which a series ends, if the one who asks may let it go on. */
function findLast(viewer: Viewer, id: string): Shift {
  const shift = findShift(viewer, id);
  permit(EDIT_EVENT, shift, viewer);
  if (!isLastOfSeries(shift)) throw tooLate(shift, viewer);
  return shift;
}

type Choice = { shift: Shift; choice: EventReassignParams };

function permitToReassign({ shift, choice }: Choice, viewer: Viewer): void {
  const { archive, cancel, unchanged } = choice;
  if (unchanged) return;
  // Nobody counts on a draft yet.
  const change = shift.isDraft ? EDIT_EVENT : cancel ? CANCEL_EVENT : REASSIGN;
  permit(archive ? DELETE_EVENT : change, shift, viewer);
}

/** What becomes of a shift whose member is away. */
function reassign({ shift, choice }: Choice, viewer: Viewer): void {
  const { archive, cancel, unchanged, asReplacement, memberId } = choice;
  if (unchanged) return;
  if (archive) shiftsOf(viewer).splice(shiftsOf(viewer).indexOf(shift), 1);
  else if (cancel) shift.isCancelled = true;
  else if (asReplacement) startReplacement(shift, {}, viewer);
  else if (!memberId) openUp(shift, viewer);
  else if (memberId !== shift.memberId) giveTo(shift, [memberId], viewer);
  Object.assign(shift, { updatedAt: viewer.now, updatedByMemberId: viewer.id });
}

/** What is decided about several shifts at once. */
export const shiftLists = [
  handle(
    eventActionEndpoints.extend,
    { body: { dismiss: 'boolean', 'until?': 'number' } },
    (call) => {
      const { viewer } = call;
      const last = findLast(viewer, call.params.eventId);
      if (call.body.dismiss) last.mayEnd = true;
      else renewSeries(last, call.body.until, viewer);
    },
  ),
  handle(
    eventActionEndpoints.extendAll,
    { body: { dismiss: 'boolean', eventIds: ['string'] } },
    (call) => {
      const { viewer } = call;
      for (const last of call.body.eventIds.map((id) => findLast(viewer, id)))
        if (call.body.dismiss) last.mayEnd = true;
        else renewSeries(last, undefined, viewer);
    },
  ),
  handle(
    eventActionEndpoints.reassign,
    {
      body: { memberId: 'string', reassignParams: ['unknown'], optimizeRecurrence: 'boolean' },
    },
    (call) => {
      const { viewer } = call;
      const choices = call.body.reassignParams.map((choice) => ({
        choice,
        shift: findShift(viewer, String(choice.eventId)),
      }));
      for (const one of choices) permitToReassign(one, viewer);
      for (const one of choices) reassign(one, viewer);
    },
  ),
];
