import type { ConditionCode } from '@/model/organisation/QueryCondition';

/** The filters of a list, as they travel; an empty one stays away. */
export type FilterPayload = {
  forMemberIds?: string[];
  forTeamIds?: string[];
  forSkillIds?: string[];
  forLocationIds?: string[];
  memberTypeIds?: string[];
  forConditionCodes?: ConditionCode[];
  includeDrafts?: boolean;
  hideDeclinedShifts?: boolean;
};
