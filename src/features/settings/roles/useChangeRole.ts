import { directoryKey } from '@/features/people/directory/useMembersInfinite';
import type { Member } from '@/model/organisation/Member';
import type { MemberChanges } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';
import { rolesKey } from './useMembersRoles';

export type RoleChanges = Pick<MemberChanges, 'isAdmin' | 'managedTeamIds' | 'supervisedTeamIds'>;

/** Gives or takes a role; the screen goes on only once that has succeeded. */
export function useChangeRole(onDone: () => void) {
  const { getById, keys } = useMembersApi();
  return useWrite({
    write: ({ _id }: Member, changes: RoleChanges) => memberService.update(_id, changes),
    idOf: ({ _id }) => _id,
    async findAnswer({ _id }, changes) {
      const member = await getById(_id);
      const isDone = Object.entries(changes).every(([name, value]) =>
        isSameValue(member[name as keyof RoleChanges], value),
      );
      return isDone ? member : undefined;
    },
    // The directory, who holds which role, and the member's own page.
    invalidates: ({ _id }) => [directoryKey, rolesKey, [keys.getById(_id)]],
    onDone,
  });
}
