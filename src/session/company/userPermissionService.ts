import type {
  PermissionCode,
  PermissionRole,
  ResourceTypeCode,
  RolePermissions,
} from '@/model/account/PermissionRole';

type OneOrMore<T> = T | readonly T[];

const isAmong = <T>(value: T, wanted: OneOrMore<T>) => [wanted].flat().includes(value);

/** The rules by which a list of roles allows something. */
export class UserPermissionService {
  /** An id with "new" in it stands for a record that is not saved yet. */
  isInScope(scope?: readonly string[] | null, askedIds?: readonly string[]): boolean {
    if (!askedIds || !scope) return true;
    return askedIds.length < scope.length
      ? askedIds.every((id) => scope.includes(id) || id.includes('new'))
      : scope.every((id) => askedIds.includes(id));
  }

  resourcesHasPermission(
    resources: RolePermissions | null | undefined,
    codes: OneOrMore<PermissionCode>,
    types: OneOrMore<ResourceTypeCode>,
  ): boolean {
    return [types]
      .flat()
      .some((type) => resources?.[type]?.access?.some((code) => isAmong(code, codes)));
  }

  hasPermission(
    { permissions, scope }: PermissionRole,
    codes: OneOrMore<PermissionCode>,
    types: OneOrMore<ResourceTypeCode>,
    askedIds?: readonly string[],
  ): boolean {
    return (
      this.resourcesHasPermission(permissions?.resources, codes, types) &&
      this.isInScope(scope, askedIds)
    );
  }

  /** With team ids, only a role of one of these teams counts, or one of every team. */
  checkHasPermissions(
    roles: readonly PermissionRole[],
    codes: OneOrMore<PermissionCode>,
    types: OneOrMore<ResourceTypeCode>,
    askedIds?: readonly string[],
    teamIds?: readonly string[],
  ): boolean {
    return roles.some((role) => {
      const teamId = role.metadata?.teamId;
      const isOfTeams = !teamIds || teamId === '*' || (!!teamId && teamIds.includes(teamId));
      return isOfTeams && this.hasPermission(role, codes, types, askedIds);
    });
  }

  isEmployee(roles: readonly PermissionRole[], askedIds?: readonly string[]): boolean {
    return roles.every(({ name, scope }) => name === 'COWORKER' && this.isInScope(scope, askedIds));
  }
}

export const userPermissionService = new UserPermissionService();
