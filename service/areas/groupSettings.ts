import {
  moduleEndpoints,
  settingsEndpoints,
  workspaceEndpoints,
} from '@/session/company/endpoints';
import { ModuleStatus, ModuleType } from '@/model/organisation/GroupModules';
import { DEFAULT_WORKSPACE, type Workspace, WorkspacePlatform } from '@/session/company/Workspace';
import { settingsOf } from '../data/groupSettings';
import { keepWorkspace, workspaceOf } from '../data/workspaces';
import { type Field, type FieldOf, oneOf, orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';

const ofLocation = {
  query: { 'teamId?': 'string', 'skillId?': 'string', 'locationId?': 'string' },
} as const;

/** What is sent has the form of the default workspace, down to the last flag. */
function fieldLike(example: unknown): Field {
  if (example === null) return orNull('string');
  if (Array.isArray(example)) return ['string'];
  if (typeof example !== 'object') return typeof example as Field;
  return Object.fromEntries(
    Object.entries(example).map(([name, value]) => [name, fieldLike(value)]),
  );
}

export const groupSettings = [
  handle(moduleEndpoints.getModules, ({ company }) => {
    const { activeModules } = settingsOf(company);
    return {
      groupModulesInfo: Object.values(ModuleType).map((moduleType) => ({
        moduleType,
        status: activeModules.includes(moduleType) ? ModuleStatus.ACTIVE : ModuleStatus.INACTIVE,
        isNew: false,
      })),
    };
  }),
  handle(moduleEndpoints.getFeatures, ({ company }) => ({
    features: settingsOf(company).features,
  })),

  handle(settingsEndpoints.getStructure, ({ company }) => ({
    data: { names: company.group.names },
    teams: company.teams.map(({ names }) => ({ data: { names }, teams: [] })),
  })),
  handle(settingsEndpoints.getInvitation, ofLocation, () => ({
    invitationRuleId: { value: 'rule-classic' },
    imposeRule: { value: false },
  })),
  handle(settingsEndpoints.getPermissions, ofLocation, () => ({ subsApproval: { value: true } })),
  handle(
    settingsEndpoints.getPermissionTeamIds,
    {
      query: {
        setting: oneOf(
          'emplCanCreateShift',
          'emplCanCreateTimeEntry',
          'emplCanCreateFromPunchEvent',
          'timeEntryApproval',
        ),
        onlyMemberTeams: 'boolean',
      },
    },
    ({ company, member, query }) =>
      settingsOf(company).employeesTeamIds[query.setting].filter(
        (id) => !query.onlyMemberTeams || member.teamIds?.includes(id),
      ),
  ),
  handle(
    settingsEndpoints.getCreateLeaveRequest,
    ({ company }) => settingsOf(company).employeesCreateLeaveRequests,
  ),
  handle(settingsEndpoints.getClocking, ofLocation, () => ({
    showCurrentPaidAmount: { value: true },
    automaticUnpaidBreakAdjustment: { value: false },
  })),
  handle(settingsEndpoints.getPrivacy, ofLocation, () => ({ hideInvitations: { value: false } })),
  handle(
    settingsEndpoints.getChatPrivacy,
    ofLocation,
    ({ company }) => settingsOf(company).chatPrivacy,
  ),
  handle(settingsEndpoints.getRecruitment, ofLocation, () => ({
    defaultExternalPublish: { value: false },
  })),
  handle(settingsEndpoints.getSchedule, ofLocation, () => ({
    defaultWorkStartsAtInM: { value: 360 },
    defaultWorkEndsAtInM: { value: 840 },
    defaultPaidBreakDurationInM: { value: 15 },
    defaultUnpaidBreakDurationInM: { value: 30 },
  })),
  handle(settingsEndpoints.getPremiums, ofLocation, () => ({})),
  handle(settingsEndpoints.getSecurity, ofLocation, () => ({})),

  handle(
    workspaceEndpoints.getCurrent,
    { query: { platform: oneOf(WorkspacePlatform.MOBILE, WorkspacePlatform.WEB) } },
    ({ world, member }) => workspaceOf(world, member),
  ),
  handle(
    workspaceEndpoints.update,
    { body: fieldLike(DEFAULT_WORKSPACE) as FieldOf<Workspace> },
    ({ world, member, params, body }) => {
      const { _id, groupId, memberId } = workspaceOf(world, member);
      const isOwn =
        params.workspaceId === _id && body.groupId === groupId && body.memberId === memberId;
      if (!isOwn) throw new Refusal(403, 'This workspace belongs to another member or company');
      keepWorkspace(world, body);
    },
  ),
];
