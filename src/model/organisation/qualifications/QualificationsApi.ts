import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type ListRequest, listQuery } from '../listQuery';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { qualificationEndpoints } from './endpoints';

export type GetQualificationsRequest = ListRequest & {
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
};

export class QualificationsApi extends Api<InGroup> {
  getAll = ({ teamIds, skillIds, locationIds, ...list }: GetQualificationsRequest) =>
    this.send(qualificationEndpoints.getAll, {
      query: {
        ...listQuery(list),
        teamIds: teamIds?.join(),
        skillIds: skillIds?.join(),
        locationIds: locationIds?.join(),
      },
    });
  /** Those that a shift of this team, position and location asks for. */
  getApplicable = this.operation(qualificationEndpoints.getApplicable);
  getTemplate = this.operation(qualificationEndpoints.getTemplate);
  create = this.operation(qualificationEndpoints.create);
  update = this.operation(qualificationEndpoints.update);
  deleteOne = this.operation(qualificationEndpoints.deleteOne);

  queries = queryFactory('qualifications', {
    template: query(this.getTemplate, 'template'),
    getAll: query(this.getAll),
    getApplicable: query(this.getApplicable, 'applicable'),
  });
}

export class QualificationsCategoriesApi extends Api<InGroup> {
  keys = { getAll: () => this.keyOf(qualificationEndpoints.getCategories) };

  getAll = this.operation(qualificationEndpoints.getCategories);
}

export const useQualificationsApi = () => useGroupApi(QualificationsApi);
export const useQualificationsCategoriesApi = () => useGroupApi(QualificationsCategoriesApi);
