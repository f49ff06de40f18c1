import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { qualificationEndpoints } from './endpoints';

export class QualificationsApi extends Api<InGroup> {
  /** Those that a shift of this team, position and location asks for. */
  getApplicable = this.operation(qualificationEndpoints.getApplicable);

  queries = queryFactory('qualifications', {
    getApplicable: query(this.getApplicable, 'applicable'),
  });
}

export const useQualificationsApi = () => useGroupApi(QualificationsApi);
