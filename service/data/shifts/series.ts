import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { Workplace } from '../perCompany';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';

/** The shifts of a series that a change reaches, the one that is changed first. */
export function shiftsInScope(
  shift: Shift,
  { andTheFollowing, all, toDate = Infinity }: RecurrenceRequest,
  place: Workplace,
): Shift[] {
  if (!shift.rrule || !shift.code || !(andTheFollowing || all)) return [shift];
  const others = shiftsOf(place).filter(
    ({ _id, code, startsAt }) =>
      code === shift.code &&
      _id !== shift._id &&
      (all || (startsAt > shift.startsAt && startsAt <= toDate)),
  );
  return [shift, ...others];
}
