import { isSameValue } from '@/ui/form/isSameValue';

/** People, places and kinds of leave change by themselves, and nobody decides on them here. */
const relations = new Set([
  'member',
  'createdByMember',
  'assignedManager',
  'approvalUpdatedByMember',
  'type',
  'team',
  'skill',
  'location',
  'preferredTeams',
  'preferredSkills',
  'preferredLocations',
]);

const withoutRelations = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !relations.has(name)));

/** Whether a request still says what somebody is about to decide on. */
export const isAsShown = (current: object, shown: object): boolean =>
  isSameValue(withoutRelations(current), withoutRelations(shown));
