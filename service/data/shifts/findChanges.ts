import type { Json } from '@/http/Json';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import type { Shift } from './Shift';

export type Changes = Omit<Json<UpdateEventRequest>, keyof RecurrenceRequest>;

/** Whether what is stored says as much; null, "" and an empty list all stand for nothing. */
function isSaid(value: unknown, stored: unknown): boolean {
  if (typeof value !== 'object' || !value) return (value || undefined) === (stored || undefined);
  const known = (stored ?? []) as Record<string, unknown>;
  const isWhole = Array.isArray(value) ? value.length === known.length : !!stored;
  return isWhole && Object.entries(value).every(([name, one]) => isSaid(one, known[name]));
}

const keysOf = (premiums: Shift['premiums']) => keyPremiums(premiums).map(([key]) => key);

/**
 * A request names all that a form knows of a shift. The others of a series take over what is new, and keep people,
 * notes and premiums of their own; where nothing is, they are to be like this one.
 */
export function findChanges(named: Changes, before: Shift): Changes {
  const { memberId, request, settings, premiums, tasks, marketRequest } = before;
  const former: Record<string, unknown> = {
    ...before,
    memberIds: memberId && [memberId],
    openShiftCount: (request?.openShiftCount || 1) - (memberId ? 1 : 0),
    excludedMemberIds: request?.excludedMemberIds,
    extraMemberIds: request?.extraMemberIds,
    settings: { ...settings, minimumRating: settings?.subsMinRating },
    premiums: keysOf(premiums),
    tasks: tasks?.map(({ taskId }) => taskId),
    marketSettings: marketRequest,
  };
  const now: Record<string, unknown> = {
    ...named,
    premiums: keysOf(named.premiums),
    tasks: named.tasks?.map(({ _id }) => _id),
  };
  const isNew = (name: string) => !isSaid(now[name], former[name]);
  const changes = Object.entries(named).filter(
    // The count is about those who are still to be found.
    ([name]) => isNew(name) || (name === 'openShiftCount' && isNew('memberIds')),
  );
  return changes.length ? Object.fromEntries(changes) : named;
}
