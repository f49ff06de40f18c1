import { endpoint, type } from '@/http/endpoint';
import { GroupModules } from '../GroupModules';
import type { ListQuery } from '../listQuery';
import {
  type ConfigureRequest,
  GetServiceAccountAccessesResponse,
  GroupTechnicalInfo,
  type IntegrationConnexion,
  IntegrationConfiguration,
  type LoginAttempt,
  type MemberTechnicalInfo,
  UpdateLogResult,
} from './records';

const query = type<object>();
const body = type<object>();

/** The console of the service's own staff. */
export const supportEndpoints = {
  findGroup: endpoint('GET v1/groups/find', {
    query: type<{ q: string }>(),
    answer: GroupTechnicalInfo,
  }),
  getGroupTechnical: endpoint('GET v1/groups/{groupId}/technical', { answer: GroupTechnicalInfo }),
  deleteGroup: endpoint('POST v1/groups/{groupId}/delete', { body }),
  updateGroup: endpoint('PATCH v1/support/group/{groupId}', { body }),
  getGroupModules: endpoint('GET v1/support/modules', { query, answer: GroupModules }),
  updateGroupModules: endpoint('PATCH v1/support/modules', { body }),

  getIntegrationConfigurations: endpoint('GET v1/groups/{groupId}/integrations/configurations', {
    answer: IntegrationConfiguration,
  }),
  updateIntegrationConfiguration: endpoint(
    'PATCH v1/groups/{groupId}/integrations/configurations',
    { body },
  ),
  updateIntegrationCredentials: endpoint('PATCH v1/groups/{groupId}/integrations/credentials', {
    body: type<{ userCode: string; userPassword: string }>(),
  }),
  configureIntegration: endpoint('POST v1/groups/{groupId}/integrations/configure', {
    body: type<ConfigureRequest>(),
  }),
  getIntegrationConnexions: endpoint('GET v1/support/group/{groupId}/integration/connexions', {
    answer: [type<IntegrationConnexion>()],
  }),
  loginIntegration: endpoint('POST v1/support/integration/login', { body }),

  getUsers: endpoint('GET v1/support/users', { query }),
  getUserTechnical: endpoint('GET v1/support/users/{userId}/technical', {
    answer: type<MemberTechnicalInfo>(),
  }),
  getLoginAttempts: endpoint('GET v1/support/users/loginattempts', {
    answer: [type<LoginAttempt>()],
  }),
  getServiceAccountAccesses: endpoint('GET v1/support/serviceaccountaccesses', {
    answer: GetServiceAccountAccessesResponse,
  }),
  impersonateMember: endpoint('PUT v1/support/impersonate/{memberId}'),
  resetAccountMfa: endpoint('POST v1/support/account/{accountId}/mfa/reset'),
  updatePassword: endpoint('PATCH v1/support/password', {
    body: type<{ userName: string; password: string }>(),
  }),

  getUpdateLogs: endpoint('GET v1/support/update-logs', {
    query: type<{ groupId: string; entityId: string }>(),
    answer: UpdateLogResult,
  }),
  getMarketEvents: endpoint('GET v1/support/market/events', {
    query: type<ListQuery & { contentValidated: boolean }>(),
  }),
  validateMarketEvents: endpoint('POST v1/support/market/events/validate', {
    body: type<{ ids: string[] }>(),
  }),
};
