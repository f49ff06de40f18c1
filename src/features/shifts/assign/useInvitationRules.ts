import { seldomChanges } from '@/http/queryClient';
import { operation } from '@/http/service';
import { useRead } from '@/http/useRead';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';

const getAllRules = operation(invitationEndpoints.getAllRules);

export const invitationRulesQuery = {
  ...getAllRules.query(),
  ...seldomChanges,
};

/** The rules by which the company finds people for its shifts. */
export function useInvitationRules() {
  const read = useRead(invitationRulesQuery);
  return { invitationRules: read.data ?? [], read };
}
