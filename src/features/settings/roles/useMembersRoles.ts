import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** Everybody with a role in the company. */
export const useMembersRoles = () => useRead(memberService.getRoles.query());
