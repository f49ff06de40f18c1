import { DEFAULT_WORKSPACE, type Workspace } from '@/session/company/Workspace';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { perWorld, type World } from '../frame/World';

const workspacesOf = perWorld(() => new Map<string, Workspace>());

export const workspaceOf = (world: World, { _id: memberId, groupId }: Json<Member>): Workspace =>
  workspacesOf(world).get(memberId) ?? {
    ...DEFAULT_WORKSPACE,
    _id: `workspace-${memberId}`,
    groupId,
    memberId,
  };

export function keepWorkspace(world: World, workspace: Workspace): void {
  workspacesOf(world).set(workspace.memberId, workspace);
}
