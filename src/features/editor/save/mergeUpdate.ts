import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { keepChanges } from '@/ui/form/formStore';
import { isSameValue } from '@/ui/form/isSameValue';

type Name = keyof UpdateEventRequest;

const people: Name[] = ['memberIds', 'openShiftCount'];
/** Half of one change and half of another say what nobody wanted. */
const inseparable: Name[][] = [
  ['startsAt', 'endsAt', 'timeZone'],
  ['teamId', 'skillId', 'locationId', 'subLocationId'],
  people,
];

const differ = (names: Name[], a: UpdateEventRequest, b: UpdateEventRequest) =>
  names.some((name) => !isSameValue(a[name], b[name]));

/**
 * What to save of a form, of which others may have changed the shift meanwhile: what is `stored` now, with
 * what the person has changed since the form had the `former` values.
 */
export function mergeUpdate(
  current: UpdateEventRequest,
  former: UpdateEventRequest,
  stored: UpdateEventRequest,
): UpdateEventRequest {
  const merged = keepChanges(current, former, stored);
  for (const names of inseparable)
    if (differ(names, current, former))
      Object.assign(merged, Object.fromEntries(names.map((name) => [name, current[name]])));
  return merged;
}

/** Whether both the person and others have given the shift to somebody. */
export const arePeopleContested = (
  current: UpdateEventRequest,
  former: UpdateEventRequest,
  stored: UpdateEventRequest,
): boolean =>
  differ(people, current, former) &&
  differ(people, stored, former) &&
  differ(people, stored, current);
