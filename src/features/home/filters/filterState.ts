import type { ConditionCode } from '@/model/organisation/QueryCondition';
import type { GlobalFilters } from '@/session/company/Workspace';

/** The filters while somebody edits them. */
export type FilterState = {
  selectedTeamIds: string[];
  selectedSkillIds: string[];
  selectedLocationIds: string[];
  selectedSubLocationIds: string[];
  selectedMemberIds: string[];
  selectedMemberTypeIds: string[];
  selectedQueryConditions: ConditionCode[];
  selectedLeaveRequestTypeIds: string[];
  /** What belongs to the selected teams and is listed first. */
  associatedSkillIds: string[];
  associatedLocationIds: string[];
  /** Something was selected that is no longer there. */
  hasBrokenFilters: boolean;
};

export const EMPTY_FILTER_STATE: FilterState = {
  selectedTeamIds: [],
  selectedSkillIds: [],
  selectedLocationIds: [],
  selectedSubLocationIds: [],
  selectedMemberIds: [],
  selectedMemberTypeIds: [],
  selectedQueryConditions: [],
  selectedLeaveRequestTypeIds: [],
  associatedSkillIds: [],
  associatedLocationIds: [],
  hasBrokenFilters: false,
};

export type FilterAction =
  | { type: 'SELECT'; payload: Partial<FilterState> }
  | {
      type: 'ASSOCIATION';
      payload: Pick<FilterState, 'associatedSkillIds' | 'associatedLocationIds'>;
    }
  | { type: 'RESET' };

export function filterReducer(state: FilterState, action: FilterAction): FilterState {
  switch (action.type) {
    case 'SELECT':
    case 'ASSOCIATION':
      return { ...state, ...action.payload };
    case 'RESET':
      return { ...EMPTY_FILTER_STATE };
    default:
      return state;
  }
}

export const readFilters = (filters: GlobalFilters): FilterState => ({
  ...EMPTY_FILTER_STATE,
  selectedTeamIds: filters.teamIds,
  selectedSkillIds: filters.skillIds,
  selectedLocationIds: filters.locationIds,
  selectedSubLocationIds: filters.subLocationIds,
  selectedMemberIds: filters.memberIds,
  selectedMemberTypeIds: filters.memberTypeIds,
  selectedQueryConditions: filters.conditionCodes,
  selectedLeaveRequestTypeIds: filters.leaveRequestTypeIds,
});

/** The filters to store. Those that nobody can see on a phone must not narrow its lists. */
export const writeFilters = (state: FilterState): Omit<GlobalFilters, 'recruitmentFilters'> => ({
  teamIds: state.selectedTeamIds,
  skillIds: state.selectedSkillIds,
  locationIds: state.selectedLocationIds,
  subLocationIds: state.selectedSubLocationIds,
  memberIds: state.selectedMemberIds,
  memberTypeIds: state.selectedMemberTypeIds,
  conditionCodes: state.selectedQueryConditions,
  leaveRequestTypeIds: state.selectedLeaveRequestTypeIds,
  timesheetCustomFilters: [],
  qualificationIds: [],
  memberQualificationStatuses: [],
});
