/**
 * Describes what a member may do, as plain data. A role holds a map from kinds of resource to
 * lists of actions, so { EVENT: { access: ['VIEW', 'EDIT'] } } lists two actions on events. In
 * both enums each value equals its name, and these strings are what the map contains, so renaming
 * a value breaks the match with the service's answer.
 */
export enum PermissionCode {
  ARCHIVE = 'ARCHIVE',
  CREATE_CHILD = 'CREATE_CHILD',
  CREATE = 'CREATE',
  DELETE = 'DELETE',
  EDIT_FINANCE = 'EDIT_FINANCE',
  EDIT_HR = 'EDIT_HR',
  EDIT = 'EDIT',
  LINK_CHILD = 'LINK_CHILD',
  UNLINK_CHILD = 'UNLINK_CHILD',
  VIEW_FINANCE = 'VIEW_FINANCE',
  VIEW_HR = 'VIEW_HR',
  VIEW = 'VIEW',
  IMPORT = 'IMPORT',
  EXPORT = 'EXPORT',
  APPROVE = 'APPROVE',
}

export enum ResourceTypeCode {
  API_KEY = 'API_KEY',
  BUDGET = 'BUDGET',
  CANDIDATE = 'CANDIDATE',
  DAY_NOTE = 'DAY_NOTE',
  DISCUSSION = 'DISCUSSION',
  DIVISION = 'DIVISION',
  EVENT = 'EVENT',
  GROUP = 'GROUP',
  HOLIDAY = 'HOLIDAY',
  INVITATION = 'INVITATION',
  LEAVE_HOURS = 'LEAVE_HOURS',
  LEAVE_REQUEST = 'LEAVE_REQUEST',
  LOCATION = 'LOCATION',
  MEMBER = 'MEMBER',
  MEMBER_INFO = 'MEMBER_INFO',
  MEMBER_QUALIFICATION = 'MEMBER_QUALIFICATION',
  REQUEST = 'REQUEST',
  ROLE = 'ROLE',
  SKILL = 'SKILL',
  TEAM_MEMBER = 'TEAM_MEMBER',
  TEAM = 'TEAM',
  TIMESHEET = 'TIMESHEET',
  SUBLOCATION = 'SUBLOCATION',
  TASK = 'TASK',
  TASK_MANAGEMENT = 'TASK_MANAGEMENT',
  MEMBER_TYPE = 'MEMBER_TYPE',
  DATE_AVAILABILITY = 'DATE_AVAILABILITY',
  DAY_AVAILABILITY = 'DAY_AVAILABILITY',
  QUALIFICATION = 'QUALIFICATION',
  MODULES = 'MODULES',
}

/**
 * Partial on two levels: a resource may have no entry, and an entry may have no `access`. A reader
 * has to allow for both before looking for a code.
 */
export type RolePermissions = Partial<Record<ResourceTypeCode, { access?: PermissionCode[] }>>;

/** What a member may do, as the service grants it. */
export type PermissionRole = {
  /** "COWORKER" is the plain employee's role. */
  name: string;
  /** The company and, for a role in teams, these teams. */
  scope?: string[] | null;
  /**
   * Either level may be absent or null, so reach the map with optional chaining, as in
   * `role.permissions?.resources?.TEAM?.access`.
   */
  permissions?: { resources?: RolePermissions | null } | null;
  /** "*" stands for every team. */
  metadata?: { teamId?: string } | null;
};
