import type { Member } from '@/model/organisation/Member';
import type { MemberRoleType } from '@/model/organisation/members/MemberRoleType';

/** `Teams`, `Skills`, `Locations` and `MemberTimesheet` have no screen. */
export enum SettingsRoute {
  Main = 'SettingsMain',
  Teams = 'SettingsTeams',
  Skills = 'SettingsSkills',
  Locations = 'SettingsLocations',
  RolesList = 'SettingsRolesList',
  RolesAdd = 'SettingsRolesAdd',
  RolesEdit = 'SettingsRolesEdit',
  RolesSelect = 'SettingsRolesSelect',
  Member = 'SettingsMember',
  Members = 'SettingsMembers',
  MemberTimesheet = 'SettingsMemberTimesheet',
  MemberQualification = 'SettingsMemberQualification',
  MemberExpenses = 'SettingsMemberExpenses',
  MemberExpensesDetail = 'SettingsMemberExpensesDetail',
  MemberSearch = 'SettingsMemberSearch',
  DeviceInfo = 'SettingsDeviceInfo',
  Password = 'SettingsPassword',
}

/** The owner's role is nobody's to give. */
type OfRole = { type: Exclude<MemberRoleType, MemberRoleType.OWNER> };

export type SettingsParams = {
  [SettingsRoute.Main]: undefined;
  [SettingsRoute.RolesList]: undefined;
  [SettingsRoute.RolesAdd]: OfRole;
  [SettingsRoute.RolesEdit]: OfRole & { member: Member };
  [SettingsRoute.RolesSelect]: {
    type: MemberRoleType.SUPERVISOR | MemberRoleType.MANAGER;
    member: Member;
  };
  [SettingsRoute.Member]: { memberId: string };
  [SettingsRoute.Members]: undefined;
  [SettingsRoute.MemberSearch]: { teamId: string } | { skillId: string } | { locationId: string };
  [SettingsRoute.MemberExpenses]: { forMemberId: string };
  [SettingsRoute.MemberExpensesDetail]: { expenseId: string };
  [SettingsRoute.MemberQualification]: { forMemberId: string };
  [SettingsRoute.DeviceInfo]: undefined;
  [SettingsRoute.Password]: undefined;
};

/** What a profile leads to, also in a stack of its own above a shift. */
export type ProfileParams = Pick<
  SettingsParams,
  | SettingsRoute.MemberExpenses
  | SettingsRoute.MemberExpensesDetail
  | SettingsRoute.MemberQualification
  | SettingsRoute.Password
>;

export enum ExpensesModalRoute {
  Expenses = 'Expenses',
}

/** The form of a new expense alone. */
export type ExpensesParams = { [ExpensesModalRoute.Expenses]: undefined };

export enum SettingsDeactivationRoute {
  Confirmation = 'SettingsDeactivationConfirmation',
  Reason = 'SettingsDeactivationReason',
}

export type ToDeactivate = {
  /** Sends the request; it resolves with the failure, if there was one, which the person has been told. */
  onDeactivateMember: (reason: string) => Promise<unknown>;
};

export type SettingsDeactivationParams = {
  [SettingsDeactivationRoute.Confirmation]: ToDeactivate;
  [SettingsDeactivationRoute.Reason]: ToDeactivate;
};

/** The two web pages above the tabs. */
export type SettingsSupportParams = { SettingsSupport: undefined };
export type SettingsTipsParams = { SettingsTipsAndTricks: undefined };
