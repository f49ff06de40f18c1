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

const sum = (...lists: (readonly unknown[] | undefined)[]) =>
  lists.reduce((total, list) => total + (list?.length ?? 0), 0);

export const getDashboardCount = ({ teamIds, skillIds, locationIds }: Partial<GlobalFilters>) =>
  sum(teamIds, locationIds, skillIds);

export const getScheduleCount = (filters: Partial<GlobalFilters>) =>
  getDashboardCount(filters) +
  sum(filters.memberIds, filters.conditionCodes, filters.memberTypeIds);
