import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SessionContext } from '@/model/account/SessionContext';
import type { PermissionRole } from '@/model/account/PermissionRole';
import { useEditRight } from './useEditRight';

const roleIn = (teamId: string) =>
  ({
    metadata: { teamId },
    permissions: { resources: { EVENT: { access: ['EDIT'] } } },
  }) as unknown as PermissionRole;

it.each([
  ['kitchen', 'kitchen', true, true],
  ['kitchen', 'floor', false, false],
  ['kitchen', '', true, false],
  ['*', '', true, true],
])('a role in %s, a shift of "%s"', (roleTeamId, teamId, canEdit, canEditStrictly) => {
  const session = { currentGroup: {}, currentMember: {}, permissions: [roleIn(roleTeamId)] };
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionContext value={session as never}>{children}</SessionContext>
  );
  const { current } = renderHook(useEditRight, { wrapper }).result;
  expect(current({ teamId })).toBe(canEdit);
  expect(current({ teamId }, true)).toBe(canEditStrictly);
});
