import { Api } from '@/http/Api';
import { organisationEndpoints } from '../endpoints';
import { type InGroup, useGroupApi } from '../useGroupApi';

/** What the company notes about its positions beyond what every company does. */
export class SkillsCustomFieldsApi extends Api<InGroup> {
  keys = { getAll: () => this.keyOf(organisationEndpoints.getSkillCustomFields) };

  getAll = this.operation(organisationEndpoints.getSkillCustomFields);
  removeByField = this.operation(organisationEndpoints.deleteSkillCustomField);
}

export const useSkillsCustomFieldsApi = () => useGroupApi(SkillsCustomFieldsApi);
