import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

export const rolesKey = ['members-roles'];

/** Everybody with a role in the company. */
export const useMembersRoles = () =>
  useRead({ queryKey: rolesKey, queryFn: memberService.getRoles });
