import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { keepChanges } from '@/ui/form/formStore';
import { isSameValue } from '@/ui/form/isSameValue';
import type { EventManageFormValues } from '../values/EventManageFormValues';

type Name = keyof UpdateEventRequest;
type Field = keyof EventManageFormValues;

const people: Name[] = ['memberIds', 'openShiftCount'];

/** Half of one change and half of another say what nobody wanted. With each, where the form shows it. */
const inseparable: [names: Name[], fields: Field[]][] = [
  [
    ['startsAt', 'endsAt', 'timeZone'],
    ['startsAt', 'endsAt', 'timeZone'],
  ],
  [
    ['teamId', 'skillId', 'locationId', 'subLocationId'],
    ['teamId', 'skillId', 'locationId', 'subLocationId'],
  ],
  [people, ['assignedMembers', 'numberOfEmployees']],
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
  const [, , { memberIds, openShiftCount }] = versions;
  return {
    ...keepChanges(...versions),
    ...(isGiven(...versions) && { memberIds, openShiftCount }),
  };
}

/** The fields that both the person and others have changed, each in their own way. */
export const findContested = (...versions: Versions): Field[] =>
  inseparable.flatMap(([names, fields]) => {
    const [current, former, stored] = versions;
    const isContested =
      differ(names, current, former) &&
      differ(names, stored, former) &&
      differ(names, current, stored);
    return isContested && !(names === people && isGiven(...versions)) ? fields : [];
  });
