import type { Group } from '@/model/organisation/Group';
import { readGroupSettings } from './useGroupSettings';

const jobPortal = { qjr: true, qjrValidated: true, qjrUnsolicitedApplicationsDisabled: false };

it.each<[Partial<Group>, Partial<ReturnType<typeof readGroupSettings>>]>([
  [
    { bigData: true },
    {
      scheduleGroupingEnabled: false,
      showNonScheduledEnabled: false,
      showMembersSelectorCalendar: false,
      employeesStatsEnabled: false,
      personalizedEnabled: false,
    },
  ],
  [
    { clockingSettings: { enabled: false, mobileEnabled: true, pictureRequired: false } },
    { clockingEnabled: true },
  ],
  [{ eventLocationOptional: true }, { requiresLocation: false }],
  [{ supportedEventTypes: [1, 2] }, { replacementsEnabled: true }],
  [{ supportedEventTypes: [1] }, {}],
  [jobPortal, { hasJobPortal: true, unsolicitedApplicationsEnabled: true }],
  [{ ...jobPortal, qjrValidated: false }, {}],
  [{ ...jobPortal, qjrUnsolicitedApplicationsDisabled: true }, { hasJobPortal: true }],
])('%j changes only %j', (group, changes) => {
  expect(readGroupSettings(group)).toEqual({ ...readGroupSettings(), ...changes });
});
