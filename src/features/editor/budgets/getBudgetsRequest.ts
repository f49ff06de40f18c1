import type { BudgetsImpactedQuery } from '@/model/scheduling/budget/endpoints';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { getAssignedIds, getInstants } from '../values/eventFormRequests';
import { EventManageFormMode, type EventManageFormValues } from '../values/EventManageFormValues';

/** The shift as budgets are asked about it, once it has a team and a position. */
export function getBudgetsRequest(
  values: EventManageFormValues,
  premiums: EventPremium[] = [],
): BudgetsImpactedQuery | undefined {
  const { teamId, skillId, locationId, breakTime, preparationTime } = values;
  if (!teamId || !skillId) return undefined;
  const assignedIds = getAssignedIds(values);
  return {
    ...getInstants(values),
    timeZone: values.timeZone,
    teamId,
    skillId,
    locationId: locationId || undefined,
    rrule: values.rrule?.toString(),
    memberIds: assignedIds.slice(0, 1),
    // Each of those who are assigned gets a shift; how many it was offered to before does not matter then.
    openSlotCount:
      values.mode === EventManageFormMode.CREATE_ASSIGNATION
        ? assignedIds.length || 1
        : (values.numberOfEmployees ?? 0),
    isDraft: values.isDraft,
    breakPeriodInM: breakTime?.as('minutes') ?? 0,
    extraPaidTimeInM: preparationTime.as('minutes'),
    premiums,
  };
}
