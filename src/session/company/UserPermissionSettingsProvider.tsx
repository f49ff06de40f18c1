/*
 * Works out whether the current member may create shifts, time entries and leave requests,
 * separately as a manager and as an employee. Manager rights come from the member's permissions,
 * employee rights from company settings that are read only for somebody who is an employee in some
 * team. Both are computed anew on each render and shared through a context. A setting that has not
 * been answered yet grants nothing.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { settingsEndpoints } from './endpoints';
import { settingsService } from './settingsService';
import { usePermissions } from './usePermissions';
import { usePermissionSettingTeamIds } from './usePermissionSettingTeamIds';

type Right = {
  canCreate: boolean;
  /** Where; nothing when the right does not go by teams. */
  teamIds?: string[] | 'ALL';
};
/** What a member may create as a manager and as an employee. */
type Rights = { manager: Right; employee: Right };

type UserPermissionSettings = {
  shiftPermissionSettings: Rights;
  timeEntryPermissionSettings: Rights;
  leaveRequestPermissionSettings: Rights;
};

/**
 * Shared by reference between several rights, so it must not be changed in place.
 */
const none: Right = { canCreate: false, teamIds: [] };

export const UserPermissionSettingsContext = createContext<UserPermissionSettings>({
  shiftPermissionSettings: { manager: none, employee: none },
  timeEntryPermissionSettings: { manager: none, employee: none },
  leaveRequestPermissionSettings: { manager: none, employee: { canCreate: false } },
});

/** Managers are employees, too, in a team that somebody else manages. */
function isSomewhereEmployee(member: Member | undefined): boolean {
  // Administrators never count as employees here, so they get their rights through the manager
  // side alone.
  if (!member || member.isAdmin) return false;
  const { isManager, managedTeamIds, teamIds } = member;
  // A manager in teams a and b who manages only a is an employee in b; one who manages both is
  // not. Somebody who is no manager counts even without a team.
  return !isManager || !!teamIds?.some((id) => !managedTeamIds?.includes(id));
}

export function UserPermissionSettingsProvider({ children }: PropsWithChildren) {
  const member = useCurrentMember();
  const { getHasPermission } = usePermissions();
  const canCreateEvent = getHasPermission(PermissionCode.CREATE, ResourceTypeCode.EVENT);
  const canCreateLeave = getHasPermission(PermissionCode.CREATE, ResourceTypeCode.LEAVE_REQUEST);

  // A manager who has the permission but no managed teams gets `canCreate: true` with an empty
  // list, so readers have to look at both fields.
  const asManager = (canCreate: boolean): Right =>
    canCreate
      ? { canCreate, teamIds: member?.isAdmin ? 'ALL' : (member?.managedTeamIds ?? []) }
      : none;

  const isEmployee = isSomewhereEmployee(member);
  // Disabling a read does not remove an answer that is already cached, which is why `isEmployee`
  // is checked again where the answers are used.
  const ofEmployees = { enabled: isEmployee };
  // The answer ['a'] gives the right for team a; an empty list or no answer yet gives none.
  const shiftTeamIds = usePermissionSettingTeamIds('emplCanCreateShift', true, ofEmployees).data;
  const entryTeamIds = usePermissionSettingTeamIds(
    'emplCanCreateTimeEntry',
    true,
    ofEmployees,
  ).data;
  // Undefined until answered, and then nobody gets the employee right. Afterwards either the
  // setting or the member's own permission is enough: false together with `canCreateLeave` still
  // allows it.
  const { data: employeesCreateLeave } = useRead({
    queryKey: keyOf(settingsEndpoints.getCreateLeaveRequest),
    queryFn: settingsService.getPermissionCreateLeaveRequest,
    ...ofEmployees,
    ...seldomChanges,
  });
  // The cache may hold an answer that another screen asked for, or one from before a promotion.
  const asEmployee = (teamIds: string[] = []): Right =>
    isEmployee && teamIds.length > 0 ? { canCreate: true, teamIds } : none;

  const value: UserPermissionSettings = {
    shiftPermissionSettings: {
      manager: asManager(canCreateEvent),
      employee: asEmployee(shiftTeamIds),
    },
    timeEntryPermissionSettings: {
      manager: { canCreate: canCreateEvent, teamIds: [] },
      employee: asEmployee(entryTeamIds),
    },
    leaveRequestPermissionSettings: {
      manager: asManager(canCreateLeave),
      employee: {
        canCreate:
          isEmployee &&
          employeesCreateLeave !== undefined &&
          (employeesCreateLeave || canCreateLeave),
      },
    },
  };
  return <UserPermissionSettingsContext value={value}>{children}</UserPermissionSettingsContext>;
}

export const useUserPermissionSettings = () => useContext(UserPermissionSettingsContext);
