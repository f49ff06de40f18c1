/*
 * Describes the requests for settings, modules and workspaces as data: method and path, with the
 * types of query, body and answer. createSettingsCalls, groupService and WorkspaceApi build their
 * calls from these entries, and the names in braces are filled from the params of a call. What
 * stands in type<...>() is gone at runtime, so it cannot check what the service really sends;
 * Structure and GroupModules are classes and are passed as values.
 */
import { endpoint, type } from '@/http/endpoint';
import type { GroupFeatureFlag } from '@/model/organisation/Group';
import { GroupModules } from '@/model/organisation/GroupModules';
import type {
  ChatPrivacySettings,
  ClockingSettings,
  InvitationSettings,
  LocationParameters,
  PermissionSetting,
  PermissionsSettings,
  PrivacySettings,
  RecruitmentSettings,
  ScheduleSettings,
  Setting,
} from './settings';
import { Structure } from './Structure';
import type { Workspace, WorkspacePlatform } from './Workspace';

/**
 * One value serves the entries that use it, because it describes a query and holds nothing of a
 * single call.
 */
const ofLocation = type<LocationParameters>();

export const settingsEndpoints = {
  getStructure: endpoint('GET v1/groups/{groupId}/settings/structure', { answer: Structure }),
  getInvitation: endpoint('GET v1/groups/{groupId}/settings/invitation', {
    query: ofLocation,
    answer: type<InvitationSettings>(),
  }),
  getPermissions: endpoint('GET v1/groups/{groupId}/settings/permissions', {
    query: ofLocation,
    answer: type<PermissionsSettings>(),
  }),
  getPermissionTeamIds: endpoint('GET v1/groups/{groupId}/settings/permissions/teams', {
    query: type<{ setting: PermissionSetting; onlyMemberTeams: boolean }>(),
    answer: [type<string>()],
  }),
  getCreateLeaveRequest: endpoint(
    'GET v1/groups/{groupId}/settings/permissions/employee/create-leave-request',
    { answer: type<boolean | Setting<boolean> | null>() },
  ),
  getClocking: endpoint('GET v1/groups/{groupId}/settings/clocking', {
    query: ofLocation,
    answer: type<ClockingSettings>(),
  }),
  getPrivacy: endpoint('GET v1/groups/{groupId}/settings/privacy', {
    query: ofLocation,
    answer: type<PrivacySettings>(),
  }),
  getChatPrivacy: endpoint('GET v1/groups/{groupId}/settings/privacy/chat', {
    query: ofLocation,
    answer: type<ChatPrivacySettings>(),
  }),
  getPremiums: endpoint('GET v1/groups/{groupId}/settings/premiums', { query: ofLocation }),
  getRecruitment: endpoint('GET v1/groups/{groupId}/settings/recruitment', {
    query: ofLocation,
    answer: type<RecruitmentSettings>(),
  }),
  getSchedule: endpoint('GET v1/groups/{groupId}/settings/schedule', {
    query: ofLocation,
    answer: type<ScheduleSettings>(),
  }),
  getSecurity: endpoint('GET v1/groups/{groupId}/settings/security', { query: ofLocation }),
};

/**
 * The features come wrapped and the list may be left out, so a reader has to allow for undefined
 * and not only for an empty list.
 */
export const moduleEndpoints = {
  getModules: endpoint('GET v1/groups/{groupId}/modules', { answer: GroupModules }),
  getFeatures: endpoint('GET v1/groups/{groupId}/features', {
    answer: type<{ features?: GroupFeatureFlag[] }>(),
  }),
};

/**
 * The current workspace can come in two shapes, which WorkspaceApi.getCurrent turns into one. The
 * update names the workspace by its own id besides the company's, and although it is a PATCH, its
 * body is typed as complete.
 */
export const workspaceEndpoints = {
  getCurrent: endpoint('GET v1/groups/{groupId}/workspaces/current', {
    query: type<{ platform: WorkspacePlatform }>(),
    answer: type<Workspace | { workspace: Workspace }>(),
  }),
  update: endpoint('PATCH v1/groups/{groupId}/workspaces/{workspaceId}', {
    body: type<Workspace>(),
  }),
};
