import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberEndpoints } from './endpoints';

export class MemberInfoApi extends Api<InGroup> {
  get = this.operation(memberEndpoints.getInfo);
  update = this.operation(memberEndpoints.updateInfo);

  queries = queryFactory('memberInfo', { getMemberInfo: query(this.get) });
}

export const useMemberInfoApi = () => useGroupApi(MemberInfoApi);
