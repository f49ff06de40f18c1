import type { PremiumsOfShift } from '@/features/shifts/premiums/shiftPremiums';
import type { EventFormStart } from '../loadEventForm';
import { getAssignedIds, getInstants } from '../values/eventFormRequests';
import type { EventManageFormValues } from '../values/EventManageFormValues';

/** Where the shift is, once that is known. */
export function placeOf({ teamId, skillId, locationId }: EventManageFormValues) {
  return teamId && skillId && locationId ? { teamId, skillId, locationId } : undefined;
}

/** When and where the shift is, and who works it, as premiums and tasks are asked for. */
export function shiftOf(values: EventManageFormValues) {
  const place = placeOf(values);
  return (
    place && {
      ...getInstants(values),
      rrule: values.rrule?.toString(),
      memberId: getAssignedIds(values)[0],
      ...place,
      timeZone: values.timeZone,
    }
  );
}

/** What decides on the premiums, beside those that the shift has. */
export function getPremiumsQuestion(
  { event, values: stored }: Pick<EventFormStart, 'event' | 'values'>,
  values: EventManageFormValues,
): Omit<PremiumsOfShift, 'stored'> {
  const ask = (of: EventManageFormValues) => {
    const shift = shiftOf(of);
    const { standBy: isStandby, isReplacement } = of;
    return shift && { ...shift, isStandby, isReplacement, eventId: event?._id };
  };
  return { former: event && ask(stored), next: ask(values), decided: values.decidedPremiums };
}
