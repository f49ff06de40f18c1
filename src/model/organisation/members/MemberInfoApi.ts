/*
 * Binds the reading and the changing of a member's private details to the group, for use through
 * the hook.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { memberEndpoints } from './endpoints';

export class MemberInfoApi extends Api<InGroup> {
  get = this.operation(memberEndpoints.getInfo);
  update = this.operation(memberEndpoints.updateInfo);
}

export const useMemberInfoApi = () => useGroupApi(MemberInfoApi);
