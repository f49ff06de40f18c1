import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import type { Member } from '@/model/organisation/Member';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { decide } from '@/ui/form/decide';
import { isSaidIn } from '@/ui/form/rebase';
import { useChange } from '@/ui/form/useChange';

/** The directory, who holds which role, and the member's own page. */
const keysOf = ({ _id }: Member) => [
  keyOf(memberEndpoints.getAll),
  keyOf(memberEndpoints.get, _id),
];

const readRoles = ({ isAdmin, managedTeamIds = [], supervisedTeamIds = [] }: Member) => ({
  isAdmin: !!isAdmin,
  managedTeamIds,
  supervisedTeamIds,
});

export type RoleChange = Partial<ReturnType<typeof readRoles>>;

/** Gives or takes a whole role; the screen goes on only once that has succeeded. */
export function useChangeRole(onDone: () => void) {
  const { getById } = useMembersApi();
  return useWrite({
    write: (shown: Member, change: RoleChange) =>
      decide<Member, Member, unknown>({
        shown,
        load: () => getById(shown._id),
        // A role that is taken is taken in all teams, also in those that it has got meanwhile.
        read: () => undefined,
        isDone: (member) => !!member && isSaidIn(change, readRoles(member)),
        send: () => memberService.update(shown._id, change),
      }),
    mayRepeat: true,
    invalidates: keysOf,
    onDone,
  });
}

/** Changes in which teams somebody has a role. */
export function useChangeTeams(
  member: Member,
  field: 'managedTeamIds' | 'supervisedTeamIds',
  onDone: () => void,
) {
  const { getById } = useMembersApi();
  const read = (now: Member) => ({ teamIds: readRoles(now)[field] });
  return useChange({
    seen: read(member),
    load: () => getById(member._id),
    read,
    send: ({ teamIds }) => memberService.update(member._id, { [field]: teamIds }),
    invalidates: keysOf(member),
    onDone,
  });
}
