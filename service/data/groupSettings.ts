import type { ChatPrivacySettings, PermissionSetting } from '@/session/company/settings';
import { ModuleType } from '@/model/organisation/GroupModules';
import { GroupFeatureFlag } from '@/model/organisation/Group';
import { isBakery } from './bakery';
import type { Company } from './companies';

type GroupSettings = {
  activeModules: ModuleType[];
  features: GroupFeatureFlag[];
  chatPrivacy: ChatPrivacySettings;
  /** The teams in which employees have a right. */
  employeesTeamIds: Record<PermissionSetting, string[]>;
  employeesCreateLeaveRequests: boolean;
};

const bakery: GroupSettings = {
  activeModules: [
    ModuleType.EXPENSES,
    ModuleType.TIMESHEETS,
    ModuleType.TASKS,
    ModuleType.QUALIFICATIONS,
  ],
  features: [GroupFeatureFlag.PRESCREENING_QUESTIONS],
  chatPrivacy: { canCreateChat: true, hideChat: false },
  employeesTeamIds: {
    emplCanCreateShift: ['team-station'],
    emplCanCreateTimeEntry: ['team-old-port', 'team-station'],
    emplCanCreateFromPunchEvent: ['team-old-port', 'team-bakery'],
    timeEntryApproval: ['team-bakery', 'team-old-port', 'team-station'],
  },
  employeesCreateLeaveRequests: true,
};

/** A company that has switched nothing on yet, not even the chat. */
const untouched: GroupSettings = {
  activeModules: [],
  features: [],
  chatPrivacy: { canCreateChat: false, hideChat: true },
  employeesTeamIds: {
    emplCanCreateShift: [],
    emplCanCreateTimeEntry: [],
    emplCanCreateFromPunchEvent: [],
    timeEntryApproval: [],
  },
  employeesCreateLeaveRequests: false,
};

/** A large one, whose people talk to each other. */
const markets: GroupSettings = { ...untouched, chatPrivacy: bakery.chatPrivacy };

export function settingsOf(company: Company): GroupSettings {
  if (company.group._id === 'markets') return markets;
  return isBakery(company) ? bakery : untouched;
}
