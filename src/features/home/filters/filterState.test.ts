import { ConditionCode } from '@/model/organisation/QueryCondition';
import { DEFAULT_WORKSPACE } from '@/session/company/Workspace';
import { readFilters, writeFilters } from './filterState';

it('gives back what nobody has touched, and drops what a phone cannot show', () => {
  const shown = {
    teamIds: ['team'],
    skillIds: ['skill'],
    locationIds: ['location'],
    subLocationIds: ['room'],
    memberIds: ['member'],
    memberTypeIds: ['full-time'],
    conditionCodes: [ConditionCode.DRAFTS],
    leaveRequestTypeIds: ['sick'],
  };
  const hidden = { qualificationIds: ['first-aid'], memberQualificationStatuses: ['EXPIRED'] };
  const stored = { ...DEFAULT_WORKSPACE.globalFilters, ...shown, ...hidden };
  expect(writeFilters(readFilters(stored))).toEqual({
    ...shown,
    timesheetCustomFilters: [],
    qualificationIds: [],
    memberQualificationStatuses: [],
  });
});
