import { keyOf } from '@/http/reading';
import type { Member } from '@/model/organisation/Member';
import { type MemberChanges, memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { useWrite } from '@/http/useWrite';
import { saveChanges } from '@/ui/form/saveChanges';

export type RoleChanges = Pick<MemberChanges, 'isAdmin' | 'managedTeamIds' | 'supervisedTeamIds'>;

/** Gives or takes a role; the screen goes on only once that has succeeded. */
export function useChangeRole(onDone: () => void) {
  const { getById } = useMembersApi();
  return useWrite({
    /** `shown` is what the changes were made of; a role that is taken is taken in all teams. */
    write: ({ _id }: Member, changes: RoleChanges, shown?: Member) =>
      saveChanges<Member, keyof RoleChanges>({
        changes,
        shown,
        load: () => getById(_id),
        send: (due) => memberService.update(_id, due),
      }),
    // The directory, who holds which role, and the member's own page.
    invalidates: ({ _id }) => [keyOf(memberEndpoints.getAll), keyOf(memberEndpoints.get, _id)],
    onDone,
  });
}
