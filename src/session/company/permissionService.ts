import { operation } from '@/http/service';
import { groupEndpoints } from '@/model/account/endpoints';

export const permissionService = {
  /** The signed-in member's roles in the open company. */
  get: operation(groupEndpoints.getPermissions),
};
