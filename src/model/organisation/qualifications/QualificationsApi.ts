/*
 * Offers the company's qualifications and their categories as two group-bound classes, each with
 * its own hook, over one shared set of endpoints. Most calls pass straight through to their
 * endpoint; only the full list reshapes its filters first.
 */
import { Api } from '@/http/Api';
import { type ListRequest, listQuery } from '../listQuery';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { qualificationEndpoints } from './endpoints';

export type GetQualificationsRequest = ListRequest & {
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
};

export class QualificationsApi extends Api<InGroup> {
  /**
   * Ids travel as one text: ['a', 'b'] becomes 'a,b'. A filter left out stays undefined, while an
   * empty list becomes an empty text. What remains in `list` goes through `listQuery`.
   */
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
}

export class QualificationsCategoriesApi extends Api<InGroup> {
  getAll = this.operation(qualificationEndpoints.getCategories);
}

export const useQualificationsApi = () => useGroupApi(QualificationsApi);
export const useQualificationsCategoriesApi = () => useGroupApi(QualificationsCategoriesApi);
