import { endpoint, type } from '@/http/endpoint';

const query = type<object>();
const body = type<object>();

/** The console of the service's own staff. */
export const supportEndpoints = {
  findGroup: endpoint('GET v1/groups/find', { query: type<{ q: string }>() }),
  getGroupTechnical: endpoint('GET v1/groups/{groupId}/technical'),
  deleteGroup: endpoint('POST v1/groups/{groupId}/delete', { body }),
  updateGroup: endpoint('PATCH v1/support/group/{groupId}', { body }),
  getGroupModules: endpoint('GET v1/support/modules', { query }),
  updateGroupModules: endpoint('PATCH v1/support/modules', { body }),
  getIntegrationConfigurations: endpoint('GET v1/groups/{groupId}/integrations/configurations'),
  updateIntegrationConfiguration: endpoint(
    'PATCH v1/groups/{groupId}/integrations/configurations',
    { body },
  ),
  updateIntegrationCredentials: endpoint('PATCH v1/groups/{groupId}/integrations/credentials', {
    body: type<{ userCode: string; userPassword: string }>(),
  }),
  configureIntegration: endpoint('POST v1/groups/{groupId}/integrations/configure', { body }),
  getIntegrationConnexions: endpoint('GET v1/support/group/{groupId}/integration/connexions'),
  loginIntegration: endpoint('POST v1/support/integration/login', { body }),
  getUsers: endpoint('GET v1/support/users', { query }),
  getUserTechnical: endpoint('GET v1/support/users/{userId}/technical'),
  getLoginAttempts: endpoint('GET v1/support/users/loginattempts'),
  getServiceAccountAccesses: endpoint('GET v1/support/serviceaccountaccesses'),
  impersonateMember: endpoint('PUT v1/support/impersonate/{memberId}'),
  resetAccountMfa: endpoint('POST v1/support/account/{accountId}/mfa/reset'),
  updatePassword: endpoint('PATCH v1/support/password', {
    body: type<{ userName: string; password: string }>(),
  }),
  getUpdateLogs: endpoint('GET v1/support/update-logs', {
    query: type<{ groupId: string; entityId: string }>(),
  }),
  getMarketEvents: endpoint('GET v1/support/market/events', {
    query: type<{
      skip: number;
      take: number;
      sort?: string;
      q?: string;
      contentValidated: boolean;
    }>(),
  }),
  validateMarketEvents: endpoint('POST v1/support/market/events/validate', {
    body: type<{ ids: string[] }>(),
  }),
};
