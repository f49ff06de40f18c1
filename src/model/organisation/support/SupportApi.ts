import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { mapBy } from '@/model/collections/collections';
import { type ListRequest, listQuery } from '../listQuery';
import { supportEndpoints } from './endpoints';

/** The service sends this id as bytes. */
function readId(id: unknown): unknown {
  const bytes = (id as { id?: { data?: number[] } } | undefined)?.id?.data;
  return bytes?.map((byte) => byte.toString(16).padStart(2, '0')).join('') ?? id;
}

/** The console of the service's own staff. */
export class SupportApi extends Api {
  getGroupSupportInfo = (q: string) => this.send(supportEndpoints.findGroup, { query: { q } });
  getGroupTechnical = this.operation(supportEndpoints.getGroupTechnical);
  updateGroup = this.operation(supportEndpoints.updateGroup);
  /** The company's id in the service's customer files. */
  updateHubSpotId = this.updateGroup;
  deleteGroup = this.operation(supportEndpoints.deleteGroup);
  getGroupModules = async (query: object) => {
    const { groupModulesInfo } = await this.send(supportEndpoints.getGroupModules, { query });
    return { groupModulesInfo };
  };
  updateGroupModules = this.operation(supportEndpoints.updateGroupModules);

  getGroupIntegrationConfigurations = async (groupId: string) => {
    const params = { groupId };
    const answer = await this.send(supportEndpoints.getIntegrationConfigurations, { params });
    // Some companies have a list of them.
    for (const { config } of [answer].flat()) if (config) config._id = readId(config._id) as string;
    return answer;
  };
  updateGroupIntegrationConfiguration = this.operation(
    supportEndpoints.updateIntegrationConfiguration,
  );
  updateGroupIntegrationCredentials = (groupId: string, userCode: string, userPassword: string) =>
    this.send(supportEndpoints.updateIntegrationCredentials, {
      params: { groupId },
      body: { userCode, userPassword },
    });
  integrationConfigureDryRun = this.operation(supportEndpoints.configureIntegration);
  integrationLoginDryRun = this.operation(supportEndpoints.loginIntegration);
  getIntegrationConnexion = this.operation(supportEndpoints.getIntegrationConnexions);

  getMembersTechnical = this.operation(supportEndpoints.getUserTechnical);
  getMembersTechnicalInfo = this.operation(supportEndpoints.getUsers);
  getLoginAttempts = this.operation(supportEndpoints.getLoginAttempts);
  getAccountAccesses = this.operation(supportEndpoints.getServiceAccountAccesses);
  impersonateMember = this.operation(supportEndpoints.impersonateMember);
  resetAccountMfa = this.operation(supportEndpoints.resetAccountMfa);
  updatePassword = this.operation(supportEndpoints.updatePassword);

  /** The changes of one record, with whoever made them. */
  getUpdateLogs = async (groupId: string, entityId: string) => {
    const answer = await this.send(supportEndpoints.getUpdateLogs, {
      query: { groupId, entityId },
    });
    const members = mapBy(answer.members, '_id');
    for (const log of answer.updateLogs) log.updatedByMember = members[log.updatedBy];
    return answer;
  };

  /** What companies want to publish on the job portal. */
  getMarketEventToValidate = ({
    contentValidated,
    ...list
  }: ListRequest & { contentValidated: boolean }) =>
    this.send(supportEndpoints.getMarketEvents, {
      query: { ...listQuery(list), contentValidated },
    });
  validateMarketEvent = (ids: string[]) =>
    this.send(supportEndpoints.validateMarketEvents, { body: { ids } });
}

export const useSupportApi = () => useApi(SupportApi, {});
