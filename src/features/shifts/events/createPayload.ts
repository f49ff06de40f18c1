import type { FilterPayload } from '@/model/scheduling/FilterPayload';
import type { GlobalFilters } from '@/session/company/Workspace';

type DashboardSettings = { showDrafts: boolean; hideDeclinedShifts: boolean };
type ScheduleSettings = { hideDeclinedShifts: boolean };

const filled = <T>(list: T[] | undefined) => (list?.length ? list : undefined);

/** The filters as the service wants them: what filters nothing stays away. */
export function createPayload(
  filters?: Partial<GlobalFilters>,
  dashboard?: Partial<DashboardSettings>,
  schedule?: Partial<ScheduleSettings>,
): FilterPayload {
  const payload: FilterPayload = {
    forMemberIds: filled(filters?.memberIds),
    forTeamIds: filled(filters?.teamIds),
    forSkillIds: filled(filters?.skillIds),
    forLocationIds: filled(filters?.locationIds),
    memberTypeIds: filled(filters?.memberTypeIds),
    forConditionCodes: filled(filters?.conditionCodes),
    includeDrafts: dashboard?.showDrafts || undefined,
    hideDeclinedShifts: dashboard?.hideDeclinedShifts || schedule?.hideDeclinedShifts || undefined,
  };
  return Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));
}

/** How much narrows a list: all that `createPayload` sends, for the dashboard as for the schedule. */
export function getScheduleCount(filters: Partial<GlobalFilters>): number {
  const { memberIds, teamIds, skillIds, locationIds, memberTypeIds, conditionCodes } = filters;
  return [memberIds, teamIds, skillIds, locationIds, memberTypeIds, conditionCodes].reduce(
    (count, list) => count + (list?.length ?? 0),
    0,
  );
}
