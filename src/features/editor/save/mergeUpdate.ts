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

/** What the person wants to save, what the form started with, and what the service has now. */
type Versions = [
  current: UpdateEventRequest,
  former: UpdateEventRequest,
  stored: UpdateEventRequest,
];

/** Whoever was given the shift has it already, perhaps by a request whose answer was lost. */
const isGiven = (...[current, former, stored]: Versions) =>
  differ(['memberIds'], current, former) && !differ(['memberIds'], current, stored);

/** The shift as others have left it, with what the person has changed. */
export function mergeUpdate(...versions: Versions): UpdateEventRequest {
  const [current, former, stored] = versions;
  const merged = keepChanges(current, former, stored);
  for (const names of inseparable) {
    const isDone = names === people && isGiven(...versions);
    const source = differ(names, current, former) && !isDone ? current : stored;
    Object.assign(merged, Object.fromEntries(names.map((name) => [name, source[name]])));
  }
  return merged;
}

/** Whether both the person and others have given the shift to somebody. */
export function arePeopleContested(...versions: Versions): boolean {
  const [current, former, stored] = versions;
  return differ(people, current, former) && differ(people, stored, former) && !isGiven(...versions);
}
