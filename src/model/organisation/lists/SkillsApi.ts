import { Api } from '@/http/Api';
import { organisationEndpoints } from '../endpoints';
import { type InGroup, useGroupApi } from '../useGroupApi';

/** Nothing is asked of the positions as such; `skillService` lists them. */
export class SkillsApi extends Api<InGroup> {}

/** What the company notes about its positions beyond what every company does. */
export class SkillsCustomFieldsApi extends Api<InGroup> {
  getAll = this.operation(organisationEndpoints.getSkillCustomFields);
  removeByField = this.operation(organisationEndpoints.deleteSkillCustomField);
}

export const useSkillsApi = () => useGroupApi(SkillsApi);
export const useSkillsCustomFieldsApi = () => useGroupApi(SkillsCustomFieldsApi);
